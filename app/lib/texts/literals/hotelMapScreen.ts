export const HOTEL_MAP_SCREEN = {
  DIRECTIONS: 'Directions',
  PLACES_OF_INTEREST: 'Tap to view Places of interest nearby',
  INTEREST_NEAR_BY: 'Places of interest nearby',
  NOTE: 'Note',
  DRIVING_DISTANCE_VARY: 'Straight-line distance shown. Driving distance may vary',
  DRIVING_DISTANCE: 'Driving distance',
  BY_CARR: 'by car',
  NO_ROUTE: 'We found no driving route from there to the hotel',
};

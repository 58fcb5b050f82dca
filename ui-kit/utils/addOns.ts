/** The fields of a flight that list its add-ons. */
export const FLIGHT_ADD_ON_TYPES = {
  SEAT: 'seatDetails',
  MEAL: 'mealDetails',
  BAGGAGE: 'baggageDetails',
} as const;

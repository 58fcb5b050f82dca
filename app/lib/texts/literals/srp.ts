export const SRP = {
  POPULAR_CITIES: 'Popular cites',
  nearByTarvilo: (place: string) => `Other tarvilo near ${place}`,
  OK_GOT_IT: 'OK, GOT IT!',
};

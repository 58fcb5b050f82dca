export const HOME = {
  HI: 'Hi ',
  REFRESH: 'Refresh',
  HI_THERE: 'Hi there!',
  RECENT_SEARCHES: 'Recent searches',
  SEARCH_TARVILO: 'Search Tarvilo',
  GETTING_YOUR_HOMEPAGE_READY: 'Getting your homepage ready',
  SOMETHING_WENT_WRONG: 'Something went wrong, please try again',
  OUR_BRANDS: 'Our brands',
};

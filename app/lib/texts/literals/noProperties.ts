export const NO_PROPERTIES = {
  BTN_TEXT: 'Change location',
  ERROR_MESSAGE: 'We are yet to launch in ',
  NO_MATCH: 'No hotel matches your filters.',
  CLEAR_FILTERS: 'Clear filters',
  NONE_NEAR_YOU: 'There are no hotels near you yet.',
  CHANGE_DATES: 'Change dates',
};

export const NO_PROPERTIES = {
  BTN_TEXT: 'Change location',
  ERROR_MESSAGE: 'We are yet to launch in ',
  CHANGE_DATES: 'Change dates',
};

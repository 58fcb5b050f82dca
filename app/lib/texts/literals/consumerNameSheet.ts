export const CONSUMER_NAME_SHEET = {
  TITLE: 'Please enter your name to continue',
  CONTINUE: 'CONTINUE',
  GO_TO_HOME: 'Go to Home',
  PLACEHOLDER: 'Write name here',
};

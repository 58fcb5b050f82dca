export const LOGOUT_SHEET = {
  TITLE_TEXT: 'Are you sure you want to logout?',
  SUB_TEXT: 'Signing in gives you benefits like:',
  LOGOUT: 'Logout',
  STAY_SIGNED_IN: 'Stay signed in',
};

export const PROFILE_SCREEN = {
  GET_UPDATES_ON_WHATSAPP: 'Get updates on WhatsApp',
  LOGOUT: 'Logout',
  HI_THERE: 'Hi there!',
  ORVANE_MEMBERSHIP: 'Orvane Membership',
  WELCOME_BACK: 'Welcome back',
  LOGIN_SHEET_TITLE: 'Login / Sign up',
};

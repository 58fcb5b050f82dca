export const GUEST_BANNER = {
  NEW_USER: 'New User?',
  MEMBERS_ENJOY: 'Members enjoy:',
};

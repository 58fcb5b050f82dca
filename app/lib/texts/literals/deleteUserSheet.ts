export const DELETE_USER_SHEET = {
  NO: 'No',
  YES: 'Yes',
  OKAY: 'Okay',
  TITLE_TEXT: 'Are you sure you want to delete your account?',
};

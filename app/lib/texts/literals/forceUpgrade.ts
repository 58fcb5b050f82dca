export const FORCE_UPGRADE = {
  UPDATE_NOW: 'Update now',
  UPDATE_MESSAGE:
    'You’re running an older version of this app. Please upgrade for the latest features and a better booking experience.',
  APP_UPDATE_REQUIRED: 'App update required!',
};

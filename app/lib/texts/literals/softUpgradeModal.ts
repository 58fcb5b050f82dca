export const SOFT_UPGRADE_MODAL = {
  SOFT_UPGRADE_MESSAGE: 'New version of Tarvilo app available',
  SOFTWARE_UPDATE: 'Software update',
  LATER: 'Later',
  UPGRADE_APP: 'Upgrade app',
};

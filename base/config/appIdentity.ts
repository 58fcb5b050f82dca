import DeviceInfo from 'react-native-device-info';

/** What the installed app says about itself. */
export const appIdentity = {
  getName: () => DeviceInfo.getApplicationName(),
  getVersion: () => DeviceInfo.getVersion(),
  getBundleId: () => DeviceInfo.getBundleId(),
  getBuildNumber: () => DeviceInfo.getBuildNumber(),
};

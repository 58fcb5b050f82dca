import DeviceInfo from 'react-native-device-info';

/** Name, version and id of the installed app. */
export const appIdentity = {
  getName: () => DeviceInfo.getApplicationName(),
  getVersion: () => DeviceInfo.getVersion(),
  getBundleId: () => DeviceInfo.getBundleId(),
  getBuildNumber: () => DeviceInfo.getBuildNumber(),
};

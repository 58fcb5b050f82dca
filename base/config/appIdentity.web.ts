import Constants from 'expo-constants';

const { name = '', slug = '', version = '' } = Constants.expoConfig ?? {};
const isDebugBuild = __DEV__ || process.env.EXPO_PUBLIC_DEBUG_BUILD === '1';

/** A web page has no bundle id. This id only marks debug builds, as on phones. */
export const appIdentity = {
  getName: () => name,
  getVersion: () => version,
  getBundleId: () => (isDebugBuild ? `${slug}.debug` : slug),
  getBuildNumber: () => 'web',
};

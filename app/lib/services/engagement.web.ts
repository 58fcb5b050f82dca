import AsyncStorage from '@react-native-async-storage/async-storage';

const DEVICE_ID = 'ENGAGEMENT_DEVICE_ID';

/**
 * The service does not support browsers. Here the app only stores an id, by which the server
 * recognises the browser.
 */
export const engagement = {
  async getDeviceId() {
    const known = await AsyncStorage.getItem(DEVICE_ID);
    if (known) return known;
    const id = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
      byte.toString(16).padStart(2, '0'),
    ).join('');
    await AsyncStorage.setItem(DEVICE_ID, id);
    return id;
  },

  takeLaunchLink: () => undefined,

  recordEvent(_name: string, _attributes: Record<string, unknown>) {},

  createPushChannels() {},
};

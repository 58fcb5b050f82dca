import 'react-native-gesture-handler/jestSetup';
import { phoneFetch } from './phoneFetch';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@react-native-community/netinfo', () => ({
  configure: jest.fn(),
  addEventListener: jest.fn((listener) => {
    listener({ isConnected: true });
    return jest.fn();
  }),
  useNetInfo: () => ({ isConnected: true }),
}));

jest.mock('react-native-device-info', () =>
  require('react-native-device-info/jest/react-native-device-info-mock'),
);

jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-color-matrix-image-filters', () => ({ ColorMatrix: 'ColorMatrix' }));

// The packages of outside services do nothing here, as in an app without keys for these services.
jest.mock('clevertap-react-native', () => ({}));
jest.mock('@sentry/react-native', () => ({
  captureException: jest.fn(),
  reactNavigationIntegration: () => ({ registerNavigationContainer() {} }),
}));
jest.mock('@react-native-firebase/app', () => ({ getApps: () => [] }));
jest.mock('@react-native-firebase/analytics', () => ({}));
jest.mock('@react-native-firebase/crashlytics', () => ({}));
jest.mock('@react-native-firebase/messaging', () => ({}));
jest.mock('../base/notifications/localNotifications', () =>
  require('../base/notifications/localNotifications.web'),
);

globalThis.fetch = phoneFetch as typeof fetch;

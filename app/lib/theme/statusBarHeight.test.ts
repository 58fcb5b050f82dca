import * as phone from '@tarvilo/base';
import { StatusBar } from 'react-native';
import { getStatusBarHeight } from './dp';

jest.mock('@tarvilo/base', () => ({ __esModule: true }));

test.each([
  { platformName: 'ios', notch: true, height: 44, belowNotch: 74 },
  { platformName: 'ios', notch: false, height: 20, belowNotch: 20 },
  { platformName: 'android', notch: true, height: 31, belowNotch: 31 },
])('$platformName, notch $notch', ({ platformName, notch, height, belowNotch }) => {
  Object.assign(phone, { platformName, DeviceInfoLayer: { HAS_DEVICE_NOTCH: notch } });
  jest.replaceProperty(StatusBar, 'currentHeight', 31);

  expect(getStatusBarHeight()).toBe(height);
  expect(getStatusBarHeight(true)).toBe(belowNotch);
});

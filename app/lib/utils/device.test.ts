import { Permission } from '@tarvilo/base';
import { getCurrentPositionAsync } from 'expo-location';
import { Alert, Linking } from 'react-native';
import { ImageConst } from '../images/imageConst';
import { downloadFile } from '../services/fileDownload';
import { currentLocationLtln } from './currentLocation';
import { downloadImage } from './downloadImage';
import { openDialScreen } from './openDialScreen';
import { showPermissionAlert } from './permissionAlert';

jest.mock('../services/fileDownload', () => ({ downloadFile: jest.fn() }));
jest.mock('expo-location', () => ({
  Accuracy: {},
  getCurrentPositionAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));

const alert = jest.spyOn(Alert, 'alert').mockImplementation();
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'error', 'warn'] as const)
    jest.spyOn(console, method).mockReturnValue();
  alert.mockClear();
});

test.each([
  ['a refused', () => Promise.reject(new Error('off')), false, 1],
  ['an endless', () => new Promise<never>(() => {}), false, 1],
  ['a refused', () => Promise.reject(new Error('off')), true, 0],
])('%s search for the position returns null', async (_, answer, silent, alerts) => {
  jest.mocked(getCurrentPositionAsync).mockImplementation(answer);
  const position = currentLocationLtln(silent);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await position).toBeNull();

  jest.advanceTimersByTime(500);
  expect(alert).toHaveBeenCalledTimes(alerts);
});

test.each([
  ['Contacts', Permission.READ_CONTACTS],
  ['Location', Permission.COARSE_LOCATION],
])('after a refused permission for %s, the alert opens the settings', async (name, permission) => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockRejectedValue(new Error('none'));
  showPermissionAlert(permission);

  const [title, , buttons] = alert.mock.calls[0] ?? [];
  expect(title).toBe(`${name} permission denied!`);
  expect(buttons?.map(({ text }) => text)).toEqual([`Enable ${name}`, 'No, Thanks']);
  buttons?.[0]?.onPress?.();
  expect(openSettings).toHaveBeenCalled();
});

test('does not reject if a number cannot be dialled', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no dialler'));
  await openDialScreen('18001234');
  expect(openURL).toHaveBeenCalledWith('tel:18001234');
});

test('a picture is kept, replaced or left out', async () => {
  const download = jest.mocked(downloadFile);
  const address = 'https://pictures.example/cards/gold.png';

  download.mockResolvedValueOnce({ status: 200, uri: 'file:///gold.png' });
  expect(await downloadImage(address)).toEqual({ uriImage: 'file:///gold.png', isStatic: false });
  expect(download).toHaveBeenCalledWith(address, 'gold.png');

  download.mockResolvedValueOnce({ status: 404, uri: '' });
  const placeholder = { uriImage: ImageConst.hotelImagePlaceholder(), isStatic: true };
  expect(await downloadImage(address)).toEqual(placeholder);

  download.mockRejectedValueOnce(new Error('offline'));
  expect(await downloadImage(address)).toBeUndefined();
});

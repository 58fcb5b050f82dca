/*
 * Checks the update row from the first press to the restart, with the update library, the alerts
 * and the network replaced by mocks. `check` renders the row and answers the search, and `install`
 * then presses the button in the alert that the search produced, so `install` needs a `check` that
 * found an update.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { checkForUpdateAsync, fetchUpdateAsync, reloadAsync } from 'expo-updates';
import { Alert } from 'react-native';
import { UpdateRow } from './UpdateRow';

jest.mock('expo-updates', () => ({
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
  // The progress stays at one half, so the expected byte count is half of the total.
  useUpdates: () => ({ downloadProgress: 0.5 }),
}));

const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const megabytes = 3;
const update = {
  launchAsset: { url: 'https://updates.example.in/script' },
  extra: { expoClient: { extra: { releaseDescription: 'Faster search' } } },
};

// Clearing the mocks resets their calls but keeps the alert silent. The download size comes from
// the header, 3 * 1024 * 1024 = 3145728 bytes, while the body is empty.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  const headers = { 'Content-Length': String(megabytes * 1024 * 1024) };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(null, { headers }));
});

/**
 * The second press comes before the answer and must be ignored, so the library is asked once.
 */
async function check(answer: Promise<unknown>) {
  jest.mocked(checkForUpdateAsync).mockReturnValue(answer as never);
  render(<UpdateRow />);
  const link = screen.getByText('<Check for Updates>');
  fireEvent.press(link);
  fireEvent.press(link);
  await act(async () => {});
  expect(checkForUpdateAsync).toHaveBeenCalledTimes(1);
}

/**
 * Reads the text and the buttons of the latest alert, so no other alert may come in between.
 */
async function install() {
  const [, text, buttons] = alert.mock.lastCall ?? [];
  expect(text).toContain('Faster search');
  await act(async () => {
    buttons?.find((button) => button.text === 'Install')?.onPress?.();
  });
}

test('an alert says that there is no update, but not that the check has failed', async () => {
  await check(Promise.resolve({ isAvailable: false }));
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['No updates available']);
  // The second `check` renders a row of its own, and two links would make the text search
  // ambiguous.
  screen.unmount();

  jest.clearAllMocks();
  await check(Promise.reject(new Error('no answer')));
  expect(alert).not.toHaveBeenCalled();
});

test('an update shows its progress, then the app restarts', async () => {
  // Keeps the resolver of the download, so the test can look at the progress before it lets the
  // download finish.
  let loaded = () => {};
  jest
    .mocked(fetchUpdateAsync)
    .mockReturnValue(new Promise((resolve) => (loaded = () => resolve({} as never))));
  await check(Promise.resolve({ isAvailable: true, manifest: update }));
  await install();
  expect(screen.getByText('Download size =3.00 MB')).toBeOnTheScreen();
  // Half of 3145728 bytes is 1572864.
  expect(screen.getByRole('progressbar').props).toMatchObject({
    'aria-valuenow': (megabytes * 1024 * 1024) / 2,
  });
  expect(reloadAsync).not.toHaveBeenCalled();
  await act(async () => loaded());
  expect(reloadAsync).toHaveBeenCalledTimes(1);
});

test('a failed download shows an alert and can be tried again', async () => {
  jest.mocked(fetchUpdateAsync).mockRejectedValue(new Error('cut off'));
  await check(Promise.resolve({ isAvailable: true, manifest: update }));
  await install();
  // The latest alert is now the one about the failure, no longer the offer to install.
  expect(alert.mock.lastCall?.[0]).toBe('Some error occurred');
  expect(screen.getByText('<Check for Updates>')).toBeOnTheScreen();
});

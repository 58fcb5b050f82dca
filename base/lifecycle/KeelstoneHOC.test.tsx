/*
 * Mounts the app wrapper with replaced services and checks in which order it starts them, stops
 * them and calls back. The replaced services and the callbacks write their names into the shared
 * list `steps`, so one comparison shows both what ran and when. Tests empty the list after
 * mounting if only later steps matter.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Text } from 'react-native';
import { AppInfoLayer } from '../config/AppInfoLayer';
import { NetworkLayer } from '../network/NetworkLayer';
import { clearIconNumber } from '../notifications/clearIconNumber';
import { NotificationLayer } from '../notifications/NotificationLayer';
import { KeelstoneHOC } from './KeelstoneHOC';

jest.mock('../notifications/clearIconNumber');
// Jest moves this call above the imports, so the factory must load `Text` itself.
jest.mock('../developer/DeveloperOverlay', () => {
  const { Text } = jest.requireActual('react-native');
  return { DeveloperOverlay: () => <Text>Developer options</Text> };
});

let steps: string[] = [];
const note = (step: string) => () => void steps.push(step);
const callbacks = {
  onAppLaunch: note('launch'),
  onAppForeground: note('foreground'),
  onAppGoneBackground: note('background'),
  onAppKill: note('kill'),
};

beforeEach(() => {
  // `note` looks up `steps` when a step happens, so the callbacks created earlier write to the new
  // list too.
  steps = [];
  jest.spyOn(console, 'log').mockImplementation();
  const services = { NetworkLayer, NotificationLayer };
  for (const [name, service] of Object.entries(services)) {
    jest.spyOn(service, 'init').mockImplementation(async () => void steps.push(`${name} init`));
    jest.spyOn(service, 'unsubscribe').mockImplementation(note(`${name} stop`));
  }
  jest.spyOn(NotificationLayer, 'subscribe').mockImplementation(note('pushes'));
  jest.mocked(clearIconNumber).mockImplementation(note('icon number'));
});

test('services start before `onAppLaunch` and stop before `onAppKill`', () => {
  const { unmount } = render(<KeelstoneHOC {...callbacks} />);
  // The icon number is not cleared here, because at mounting this needs the current state
  // `active`.
  expect(steps).toEqual(['pushes', 'NotificationLayer init', 'NetworkLayer init', 'launch']);

  steps = [];
  unmount();
  expect(steps).toEqual(['NotificationLayer stop', 'NetworkLayer stop', 'kill']);
});

test('an app that is mounted again shows pushes again, even with `disableNotificationLayer`', () => {
  // The option skips only `init`. Each mount still subscribes, so two mounts give two entries.
  render(<KeelstoneHOC disableNotificationLayer />).unmount();
  render(<KeelstoneHOC disableNotificationLayer />);
  expect(steps.filter((step) => step === 'pushes')).toHaveLength(2);
  expect(steps).not.toContain('NotificationLayer init');
});

test.each<[AppStateStatus, string[]]>([
  ['active', ['icon number', 'foreground']],
  ['inactive', ['background']],
  ['background', ['background']],
  ['unknown', []],
])('the app state changes to "%s"', (state, told) => {
  // The spy must exist before mounting, when the wrapper registers its listener. The listener is
  // the second argument of that call.
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(<KeelstoneHOC {...callbacks} />);
  steps = [];
  act(() => listen.mock.lastCall?.[1](state));
  expect(steps).toEqual(told);
});

test.each([true, false])('developer options in a debug build: %s', async (isDebug) => {
  jest.spyOn(AppInfoLayer, 'isDebugBuild').mockReturnValue(isDebug);
  render(
    <KeelstoneHOC>
      <Text>Home</Text>
    </KeelstoneHOC>,
  );
  // Lets pending promises settle, so that parts which load asynchronously are drawn before the
  // check.
  await act(async () => {});
  expect(screen.getByText('Home')).toBeOnTheScreen();
  expect(screen.queryAllByText('Developer options')).toHaveLength(isDebug ? 1 : 0);
});

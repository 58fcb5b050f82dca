import { BackHandler } from 'react-native';
import { appReducer, showFullScreenLoader } from '#/state/app/slice';
import { openStore } from '#test/store';
import { LoadingCover } from './LoadingCover';

test.each([
  ['a payment disables', { isPaying: true } as const, true],
  ['other waiting does not disable', undefined, false],
])('%s the back button', (_, kind, stays) => {
  const { store, draw } = openStore({ appReducer });
  store.dispatch(showFullScreenLoader(kind));
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockClear();
  draw(<LoadingCover />);
  expect(listen.mock.calls.some(([type, press]) => press({ type, timeStamp: 0 }))).toBe(stays);
});

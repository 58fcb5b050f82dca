import { Toast } from '@tarvilo/base';
import { appReducer } from '#/state/app/slice';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { openStore } from '#test/store';
import { signOut } from '../sign-in/signOut';
import { sendForGuest } from './sendForGuest';

test.each([
  ['the guest is told', () => {}, [['Not saved', true]]],
  ['a guest who has signed out is not told', signOut, []],
])('if saving fails, %s', async (_, meanwhile, told) => {
  const show = jest.spyOn(Toast, 'show').mockReset();
  openStore({ appReducer, profileReducer }).store.dispatch(toggleLoggedIn(true));
  const sent = sendForGuest(Promise.reject(new Error('Down')), 'Not saved');
  meanwhile();
  await sent;
  expect(show.mock.calls).toEqual(told);
});

/*
 * Tests the contact sync from two sides: the saga alone, up to its message, and the button for a
 * guest who is signed out. The saga test holds the server's reply back to unmount the hook during
 * the request. The button test uses a store with the profile reducer and watches which way a press
 * takes.
 */
import { NetworkLayer, PermissionLayer, PermissionStatus, Toast } from '@tarvilo/base';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { useLocalReducer } from '#/core/constants';
import { NavigationService, TABS } from '#/core/navigation';
import { Urls } from '#/lib/api/urls';
import { profileReducer } from '#/state/profile/slice';
import { openStore } from '#test/store';
import { syncAllContacts, syncContactSaga, syncContactSlice } from './sendContacts';
import { SyncContactButton } from './SyncContactButton';

// Jest moves this call above the imports, so sendContacts already gets the replaced address book
// when it loads.
jest.mock('./addressBook', () => ({
  readAddressBook: async () => [{ id: '1', givenName: 'Mira', emails: [], phones: ['98123'] }],
}));

test.each([
  ['shows its result', false, [['1 friend - Referral invite sent']]],
  ['shows nothing after the guest has left', true, []],
])('a sync %s', async (_, isLeft, told) => {
  const toast = jest.spyOn(Toast, 'show').mockReset();
  const { GRANTED } = PermissionStatus;
  // With GRANTED the saga goes straight to the address book and does not request permission.
  jest.spyOn(PermissionLayer, 'checkReadContactPermission').mockResolvedValue(GRANTED);
  let answer!: (reply: object) => void;
  const post = jest.spyOn(NetworkLayer, 'post').mockReset();
  post.mockReturnValue(new Promise((resolve) => (answer = resolve)));

  const { result, unmount } = renderHook(() => useLocalReducer(syncContactSlice, syncContactSaga));
  act(() => result.current.localDispatch(syncAllContacts()));
  await waitFor(() => expect(post).toHaveBeenCalled());
  // Other people's phone numbers must not be logged.
  const options = { logErrorToRemote: false };
  expect(post.mock.lastCall?.[0]).toMatchObject({ service: Urls.syncContacts, options });
  if (isLeft) unmount();
  // The saga adds its own ending to the server's message, so "1 friend" becomes the text in the
  // table. After unmounting, the same reply must not lead to a toast.
  await act(async () => answer({ message: '1 friend' }));
  expect(toast.mock.calls).toEqual(told);
});

test('a signed-out guest is asked to sign in, not for access to their contacts', async () => {
  const ask = jest.spyOn(PermissionLayer, 'checkReadContactPermission').mockReset();
  const open = jest.spyOn(NavigationService, 'navigateToTab').mockImplementation();
  // The profile reducer starts without a signed-in guest, so no sign-out is needed first.
  await openStore({ profileReducer }).draw(<SyncContactButton label="Sync now" />);
  await fireEvent.press(screen.getByText('Sync now'));
  expect(open).toHaveBeenCalledWith(TABS.PROFILE, { openLoginSheet: true });
  // The permission check is the first thing the saga does after showing the loader, so no call
  // here means that the sync has not started.
  expect(ask).not.toHaveBeenCalled();
});

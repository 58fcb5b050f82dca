/*
 * Runs the sync saga through useLocalReducer, without a button, and checks what the guest is told.
 * Address book, permission and network are replaced, so the test decides when the server answers
 * and whether the page still exists then.
 */
import { NetworkLayer, PermissionLayer, PermissionStatus, Toast } from '@tarvilo/base';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useLocalReducer } from '#/core/constants';
import { Urls } from '#/lib/api/urls';
import { syncAllContacts, syncContactSaga, syncContactSlice } from './sendContacts';

jest.mock('./addressBook', () => ({
  // One contact is enough to get past the check for an empty list, which would end the sync
  // without a request.
  readAddressBook: async () => [{ id: '1', givenName: 'Mira', emails: [], phones: ['98123'] }],
}));

test.each([
  ['tells its result', false, [['1 friend - Referral invite sent']]],
  ['says nothing once its page was left', true, []],
])('a sync %s', async (_, isLeft, told) => {
  const toast = jest.spyOn(Toast, 'show').mockReset();
  const { GRANTED } = PermissionStatus;
  jest.spyOn(PermissionLayer, 'checkReadContactPermission').mockResolvedValue(GRANTED);
  let answer!: (reply: object) => void;
  const post = jest.spyOn(NetworkLayer, 'post').mockReset();
  // The reply stays pending until the test calls answer, which leaves time to unmount in between.
  post.mockReturnValue(new Promise((resolve) => (answer = resolve)));

  const { result, unmount } = renderHook(() => useLocalReducer(syncContactSlice, syncContactSaga));
  act(() => result.current.localDispatch(syncAllContacts()));
  // Unmounting earlier could stop the saga before it sends anything, and the test would miss the
  // case of a late reply.
  await waitFor(() => expect(post).toHaveBeenCalled());
  // Other people's numbers go there alone, and into no log.
  const options = { logErrorToRemote: false };
  expect(post.mock.lastCall?.[0]).toMatchObject({ service: Urls.syncContacts, options });
  if (isLeft) unmount();
  await act(async () => answer({ message: '1 friend' }));
  expect(toast.mock.calls).toEqual(told);
});

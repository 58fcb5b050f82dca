import { NetworkLayer, ServerError, ServerErrorType, Toast } from '@tarvilo/base';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useLocalReducer } from '#/core/constants';
import { appReducer } from '#/state/app/slice';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { openStore } from '#test/store';
import { deleteUserSaga, deleteUserSlice, initiateDeleteUser } from './deleteUser';

test('the account is deleted only once, however often the guest presses', async () => {
  const { store } = openStore({ appReducer, profileReducer });
  store.dispatch(toggleLoggedIn(true));
  const remove = jest.spyOn(NetworkLayer, 'delete').mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 10));
    return { message: 'Gone' } as never;
  });
  const { result } = renderHook(() => useLocalReducer(deleteUserSlice, deleteUserSaga));
  act(() => {
    result.current.localDispatch(initiateDeleteUser());
    result.current.localDispatch(initiateDeleteUser());
  });
  await waitFor(() => expect(result.current.localState.isUserDeleted).toBe(true));
  expect(remove).toHaveBeenCalledTimes(1);
  expect(result.current.localState).toMatchObject({ title: 'Gone' });
  expect(store.getState().profileReducer.isLoggedIn).toBe(false);
});

test('if the answer to a deletion is lost, the next try does not delete again', async () => {
  openStore({ appReducer, profileReducer });
  jest.spyOn(Toast, 'show').mockImplementation();
  const lost = new ServerError('Lost', { type: ServerErrorType.NETWORK_REQUEST_FAILED });
  const remove = jest.spyOn(NetworkLayer, 'delete').mockReset().mockRejectedValueOnce(lost);
  remove.mockResolvedValueOnce({ message: 'Gone' });
  for (const title of ['Lost', 'Gone']) {
    const { result, unmount } = renderHook(() => useLocalReducer(deleteUserSlice, deleteUserSaga));
    act(() => result.current.localDispatch(initiateDeleteUser()));
    await waitFor(() => expect(result.current.localState.title).toBe(title));
    unmount();
  }
  const [first, second] = remove.mock.calls.map(([{ options }]) => options?.headers);
  expect(first).toEqual({ 'Idempotency-Key': expect.any(String) });
  expect(second).toEqual(first);
});

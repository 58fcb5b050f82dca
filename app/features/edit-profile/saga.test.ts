import { NetworkLayer, ServerError, Toast } from '@tarvilo/base';
import { act, renderHook } from '@testing-library/react-native';
import { useLocalReducer } from '#/core/constants';
import {
  getUserDetail,
  profileReducer,
  resetProfileState,
  toggleLoggedIn,
  updateUserData,
} from '#/state/profile/slice';
import { openStore } from '#test/store';
import { createEditProfileSaga } from './saga';
import { type EditedUser, editProfile, editProfileSlice, updateUser } from './slice';

const post = jest.spyOn(NetworkLayer, 'post');
const toast = jest.spyOn(Toast, 'show').mockImplementation();
const typed = { fullName: 'Mira Veldi', email: 'mira@example.in' };

function open(
  changes: Partial<EditedUser> = typed,
  { store, actions } = openStore({ profileReducer }),
) {
  store.dispatch(toggleLoggedIn(true));
  const onSaved = jest.fn();
  const saga = createEditProfileSaga(store, onSaved);
  const { result, unmount } = renderHook(() => useLocalReducer(editProfileSlice, saga));
  act(() => result.current.localDispatch(updateUser(changes)));
  return {
    store,
    onSaved,
    unmount,
    getUser: () => store.getState().profileReducer.userData,
    hasReloaded: () => actions.some(getUserDetail.match),
    getForm: () => result.current.localState.user,
    save: () =>
      act(async () => {
        result.current.localDispatch(editProfile());
        await new Promise((resolve) => setTimeout(resolve, 10));
      }),
  };
}

beforeEach(() => jest.clearAllMocks());

test('what was typed survives a failed save', async () => {
  const { save, getForm, onSaved } = open();
  post.mockRejectedValueOnce(new ServerError('Down')).mockResolvedValueOnce({});
  await save();
  expect(toast).toHaveBeenCalledWith('Down', true);
  expect(getForm()).toMatchObject(typed);
  expect(onSaved).not.toHaveBeenCalled();
  await save();
  expect(onSaved).toHaveBeenCalledTimes(1);
});

test('a guest who has left the form hears that it was not saved', async () => {
  const { save, unmount } = open();
  let refuse = (_error: Error) => {};
  post.mockReturnValueOnce(new Promise((_, reject) => (refuse = reject)));
  await save();
  unmount();
  refuse(new ServerError('Down'));
  await new Promise((resolve) => setTimeout(resolve));
  expect(toast).toHaveBeenCalledWith('Down', true);
});

test('a save is sent once, and counts for a guest who leaves before its answer', async () => {
  const { save, unmount, getUser, hasReloaded, onSaved } = open();
  let answer = (_reply: object) => {};
  post.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await save();
  await save();
  expect(post).toHaveBeenCalledTimes(1);

  unmount();
  answer({});
  await new Promise((resolve) => setTimeout(resolve));
  // Its reload may fail, or come late.
  expect(getUser()).toMatchObject(typed);
  expect(hasReloaded()).toBe(true);
  expect(onSaved).not.toHaveBeenCalled();
});

test('a form that is opened during a save waits for it, and keeps what it has changed', async () => {
  const app = openStore({ profileReducer });
  const first = open({ ...typed, residenceCity: 'Nilambari' }, app);
  let answer = (_reply: object) => {};
  post.mockReturnValueOnce(new Promise((resolve) => (answer = resolve))).mockResolvedValueOnce({});
  await first.save();
  first.unmount();
  await open(typed, app).save();
  expect(post).toHaveBeenCalledTimes(1);

  answer({});
  await new Promise((resolve) => setTimeout(resolve));
  first.store.dispatch(updateUserData({ userData: first.getUser(), entryPoints: [] }));
  await new Promise((resolve) => setTimeout(resolve));
  expect(post.mock.lastCall?.[0].data).toMatchObject({ ...typed, residenceCity: 'Nilambari' });
});

test('a record that is on its way is waited for, and keeps what another device has changed', async () => {
  const { store, save, unmount } = open();
  store.dispatch(getUserDetail());
  await save();
  expect(post).not.toHaveBeenCalled();

  unmount();
  const userData = { firstName: 'Ishani', lastName: 'Rao', residenceCity: 'Nilambari' };
  store.dispatch(updateUserData({ userData, entryPoints: [] }));
  await new Promise((resolve) => setTimeout(resolve));
  expect(post.mock.lastCall?.[0].data).toMatchObject({
    ...typed,
    firstName: 'Mira',
    residenceCity: 'Nilambari',
  });
});

test('what waits for the record is not sent for the next guest', async () => {
  const { store, save } = open();
  store.dispatch(getUserDetail());
  await save();
  act(() => void store.dispatch(resetProfileState()));
  await new Promise((resolve) => setTimeout(resolve));
  expect(post).not.toHaveBeenCalled();
});

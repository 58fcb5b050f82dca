import { NetworkLayer, ServerError, Toast } from '@tarvilo/base';
import { act, renderHook } from '@testing-library/react-native';
import { useLocalReducer } from '#/core/constants';
import { profileReducer, resetProfileState, toggleLoggedIn } from '#/state/profile/slice';
import { openStore } from '#test/store';
import { profileSaga } from '../profile';
import { createEditProfileSaga } from './saga';
import { type EditedUser, editProfile, editProfileSlice, updateUser } from './slice';

const get = jest.spyOn(NetworkLayer, 'get');
const post = jest.spyOn(NetworkLayer, 'post');
const toast = jest.spyOn(Toast, 'show').mockImplementation();
const typed = { fullName: 'Mira Veldi', email: 'mira@example.in' };

const openApp = () => openStore({ profileReducer }, profileSaga);

function open(changes: Partial<EditedUser> = typed, { store } = openApp()) {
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
    getForm: () => result.current.localState.user,
    save: () =>
      act(async () => {
        result.current.localDispatch(editProfile());
        await new Promise((resolve) => setTimeout(resolve, 10));
      }),
  };
}

beforeEach(() => {
  jest.clearAllMocks();
  get.mockRejectedValue(new ServerError('Down'));
});

test('after a failed save, the form keeps what the guest has typed', async () => {
  const { save, getForm, onSaved } = open();
  post.mockRejectedValueOnce(new ServerError('Down')).mockResolvedValueOnce({});
  await save();
  expect(toast).toHaveBeenCalledWith('Down', true);
  expect(getForm()).toMatchObject(typed);
  expect(onSaved).not.toHaveBeenCalled();
  await save();
  expect(onSaved).toHaveBeenCalledTimes(1);
});

test('a guest who has left the form is told if it was not saved', async () => {
  const { save, unmount } = open();
  let refuse = (_error: Error) => {};
  post.mockReturnValueOnce(new Promise((_, reject) => (refuse = reject)));
  await save();
  unmount();
  refuse(new ServerError('Down'));
  await new Promise((resolve) => setTimeout(resolve));
  expect(toast).toHaveBeenCalledWith('Down', true);
});

test('the form is sent once, and is saved even if the guest leaves before the answer', async () => {
  const { save, unmount, getUser, onSaved } = open();
  let answer = (_reply: object) => {};
  post.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await save();
  await save();
  expect(post).toHaveBeenCalledTimes(1);

  unmount();
  answer({});
  await new Promise((resolve) => setTimeout(resolve));
  // The record was requested twice, before and after saving. Both requests have failed here.
  expect(getUser()).toMatchObject(typed);
  expect(get).toHaveBeenCalledTimes(2);
  expect(onSaved).not.toHaveBeenCalled();
});

test('a save waits for the previous save, and does not undo its changes', async () => {
  const app = openApp();
  const first = open({ ...typed, residenceCity: 'Nilambari' }, app);
  let answer = (_reply: object) => {};
  post.mockReturnValueOnce(new Promise((resolve) => (answer = resolve))).mockResolvedValueOnce({});
  await first.save();
  first.unmount();
  await open(typed, app).save();
  expect(post).toHaveBeenCalledTimes(1);

  answer({});
  await new Promise((resolve) => setTimeout(resolve));
  expect(post.mock.lastCall?.[0].data).toMatchObject({ ...typed, residenceCity: 'Nilambari' });
});

test('a form that was left open keeps the changes of another device', async () => {
  const { save } = open();
  const record = { firstName: 'Ishani', lastName: 'Rao', residenceCity: 'Nilambari' };
  get.mockResolvedValue({ data: { ...record, entryPoints: [] } });
  post.mockResolvedValueOnce({});
  await save();
  expect(post.mock.lastCall?.[0].data).toMatchObject({
    ...typed,
    firstName: 'Mira',
    residenceCity: 'Nilambari',
  });
});

test('a form that waits for the record is not sent after another guest signs in', async () => {
  const { store, save } = open();
  get.mockReturnValue(new Promise(() => {}));
  await save();
  act(() => void store.dispatch(resetProfileState()));
  await new Promise((resolve) => setTimeout(resolve));
  expect(post).not.toHaveBeenCalled();
});

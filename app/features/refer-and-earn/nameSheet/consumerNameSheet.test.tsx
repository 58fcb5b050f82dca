/*
 * Takes the name sheet through one whole story against a mocked server: a blank name, a failed
 * request, a double press and a sheet that closes too early.
 */
import { ApiResponseError, NetworkLayer } from '@tarvilo/base';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appReducer } from '#/state/app/slice';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { openStore } from '#test/store';
import { ConsumerNameSheet } from './ConsumerNameSheet';

test('a name that could not be saved stays in the field, and the next try saves it once', async () => {
  const post = jest.spyOn(NetworkLayer, 'post');
  const { draw, store } = openStore({ appReducer, profileReducer });
  store.dispatch(toggleLoggedIn(true));
  await draw(<ConsumerNameSheet />);
  const field = screen.getByPlaceholderText('Write name here');
  const save = () => fireEvent.press(screen.getByText('CONTINUE'));

  // Spaces alone fail the validation, so no request may be sent.
  await fireEvent.changeText(field, '   ');
  await save();
  expect(await screen.findByText(/^Enter your full name/)).toBeTruthy();
  expect(post).not.toHaveBeenCalled();

  // The first request fails. The second takes 50 ms, which leaves time to press again and to
  // unmount the sheet before the answer.
  post
    .mockRejectedValueOnce(new ApiResponseError('Busy'))
    .mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 50, {})));
  await fireEvent.changeText(field, ' Mira  Anne Veldi ');
  await save();
  expect(await screen.findByText('Busy')).toBeTruthy();
  expect(field.props.value).toBe(' Mira  Anne Veldi ');

  // Looked up once for both presses, because the spinner may replace the button after the first.
  const button = screen.getByText('CONTINUE');
  await Promise.all([fireEvent.press(button), fireEvent.press(button)]);
  // One call failed and one saved the name, so the double press added a single request.
  await waitFor(() => expect(post).toHaveBeenCalledTimes(2));
  // The name is saved even if the guest closes the sheet before the answer.
  screen.unmount();
  await waitFor(() => expect(store.getState().profileReducer.isProfileComplete).toBe(true));
  expect(post.mock.lastCall?.[0].data).toMatchObject({ firstName: 'Mira', lastName: 'Anne Veldi' });
});

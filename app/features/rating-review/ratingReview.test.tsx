import { useNavigation } from '@react-navigation/native';
import { NetworkLayer, ServerError, Toast } from '@tarvilo/base';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appReducer } from '#/state/app/slice';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { callDemoServer } from '#test/demoServer';
import { openStore } from '#test/store';
import RatingReview from './RatingReviewScreen';
import { ratingReviewWatcher } from './saga';
import { ratingReducer } from './slice';

const { steer } = callDemoServer();
const post = jest.spyOn(NetworkLayer, 'post');
const get = jest.spyOn(NetworkLayer, 'get');
const toast = jest.spyOn(Toast, 'show').mockImplementation();

/** Opens a second link while the page is open. */
function Screen() {
  const { setParams } = useNavigation();
  return (
    <>
      <Text onPress={() => setParams({ hash: 'rv-702' } as never)}>Another link</Text>
      <RatingReview />
    </>
  );
}

beforeEach(() => {
  jest.clearAllMocks();
  for (const method of ['log', 'warn', 'error'] as const) {
    jest.spyOn(console, method).mockImplementation();
  }
});

function open(params: object) {
  const { drawScreen, store } = openStore(
    { appReducer, profileReducer, ratingReducer },
    ratingReviewWatcher,
  );
  store.dispatch(toggleLoggedIn(true));
  drawScreen('RatingReview', Screen, params);
}

const press = async (role: 'button' | 'checkbox' | 'radio', name: string) =>
  fireEvent.press(await screen.findByRole(role, { name }));

test('the last choice is sent, stays after a failure, and is cleared for the next stay', async () => {
  open({ hash: 'rv-701' });
  await press('radio', 'Poor');
  await press('button', 'Food');
  fireEvent.changeText(screen.getByPlaceholderText(/^Share/), 'Ate & slept well');
  await press('radio', 'Excellent');
  await press('button', 'Room');
  await press('checkbox', 'Quiet');
  await press('button', 'People');
  await press('checkbox', 'Quick');
  await press('checkbox', 'Warm');
  expect(screen.getByRole('button', { name: 'People' })).toBeSelected();
  await press('checkbox', 'Quick');
  await press('button', 'Remove Room');
  screen.getByDisplayValue('Ate & slept well');

  await steer({ do: 'fail', match: 'reviews/save', message: 'Not now', times: 1 });
  await press('button', 'Submit');
  await waitFor(() => expect(toast).toHaveBeenCalledWith('Not now', true));
  await screen.findByDisplayValue('Ate & slept well');
  expect(screen.getByRole('radio', { name: 'Excellent' })).toBeChecked();
  await press('button', 'Submit');
  await screen.findByText('Thank you!');
  const [first, second] = post.mock.calls.map(([{ data }]) => data);
  expect(first).toEqual({
    hash: 'rv-701',
    rating: 5,
    review: 'Ate & slept well',
    categories: [{ id: 12, subcategories: [{ id: 122 }] }],
  });
  expect(second).toEqual(first);

  fireEvent.press(screen.getByText('Another link'));
  await screen.findByText('Tarvmont Prepaid Towers');
  await press('radio', 'Good');
  await press('button', 'Submit');
  await screen.findByText(/Tarvmont Prepaid Towers reads/);
  expect(post.mock.lastCall?.[0].data).toEqual({
    hash: 'rv-702',
    rating: 3,
    review: '',
    categories: [],
  });
});

test('a star that the server does not describe keeps its position', async () => {
  const rating = { 1: { value: 'Bad' }, 2: null, 3: { value: 'Good' } };
  get.mockResolvedValueOnce({ data: { ratingData: { hash: 'rv-701', rating } } });
  open({ hash: 'rv-701' });
  await press('radio', 'Good');
  await press('button', 'Submit');
  await waitFor(() => expect(post.mock.lastCall?.[0].data).toMatchObject({ rating: 3 }));
});

test('a guest who has left the page is told if the review was not saved', async () => {
  open({ hash: 'rv-701', rating: '4' });
  let refuse = (_error: Error) => {};
  post.mockReturnValueOnce(new Promise((_, reject) => (refuse = reject)));
  await press('button', 'Submit');
  screen.unmount();
  refuse(new ServerError('Down'));
  await waitFor(() => expect(toast).toHaveBeenCalledWith('Down', true));
});

test.each([
  ['4', 4],
  ['9', undefined],
])('a link with %s stars preselects: %s', async (rating, stars) => {
  open({ hash: 'rv-701', rating });
  await screen.findAllByRole('radio');
  const chosen = screen.getAllByRole('radio', { checked: false }).length === 5;
  expect(chosen).toBe(!stars);
  if (!stars) return;
  await press('button', 'Submit');
  await waitFor(() => expect(post.mock.lastCall?.[0].data).toMatchObject({ rating: stars }));
});

test('a form that failed to load can be loaded again', async () => {
  await steer({ do: 'fail', match: 'rv-701', message: 'Busy' });
  open({ hash: 'rv-701', rating: '4' });
  await screen.findByText('Busy');
  await steer({ do: 'clear' });
  await press('button', 'Try again');
  await screen.findByText(/^My stay was ./);
});

test.each(['..', '../../user/logout'])(
  'the link "%s" cannot change the requested path',
  async (hash) => {
    open({ hash });
    await screen.findByRole('button', { name: 'Try again' });
    for (const [{ service }] of get.mock.calls) {
      expect(service).toMatch(/reviews\/rating\/details\/[^/]{3,}$/);
    }
  },
);

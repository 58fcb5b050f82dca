/*
 * Tests the cards and rating helpers of the planning screens through what is rendered and which
 * callbacks fire. Several tests deal with a button inside a pressable card, where one press must
 * reach exactly one of the two handlers, or none. Others check work that must not be repeated on a
 * new render or mount, such as preloading pictures and scrolling.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Animated, ScrollView } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Color } from '../theme/color';
import { HotelFarePlanCard } from './booking/HotelFarePlanCard';
import { TravellerSelection } from './booking/TravellerSelection';
import { FlightPreferenceCard } from './flights/FlightPreferenceCard';
import { HotelSearchResultCard } from './hotels/HotelSearchResultCard';
import { ratingsArray } from './hotels/ratingsArray';
import { RatingScoreBadge } from './hotels/RatingScoreBadge';
import { IMAGE_WIDTH } from './parts/hotelPicture';
import { type HotelOption, type SelectablePassenger } from './types';

// Jest moves this call above the imports, so the factory has to fetch React Native itself instead
// of using an imported name.
jest.mock('@shopify/flash-list', () => ({
  FlashList: jest.requireActual('react-native').FlatList,
}));

// 3.5 becomes 350: three full bars, a rest of 50 and one bar of padding. For 4 the rest is 0 and
// supplies the last bar, while 5 fills all the bars and must not add a sixth.
test.each([
  [3.5, ['100%', '100%', '100%', '50%', '0%']],
  [5, ['100%', '100%', '100%', '100%', '100%']],
  [4, ['100%', '100%', '100%', '100%', '0%']],
  [0.5, ['50%', '0%', '0%', '0%', '0%']],
])('the bars of the rating %s', (rating, bars) => {
  expect(ratingsArray(rating)).toEqual(bars);
});

// The colour follows the whole part of the score, so '3.8' is judged as 3, but the text keeps the
// decimals. 'new' and undefined both parse to NaN, which fails every comparison and ends at the
// last colour.
test.each<[HotelOption['ratingScore'], string, string]>([
  [4.5, '4.5/5', Color.DARK_SEA_FOAM],
  ['3.8', '3.8/5', Color.MANGO],
  [1.5, '1.5/5', Color.PASTEL_RED],
  ['new', '--', Color.DARK_SEA_FOAM],
  [undefined, '--', Color.DARK_SEA_FOAM],
])('a hotel rated %s shows %s', (score, text, backgroundColor) => {
  render(<RatingScoreBadge score={score} reviewsCount="9 reviews" />);
  expect(screen.getByText(text)).toHaveStyle({ backgroundColor });
  expect(screen.getByText('9 reviews')).toBeVisible();
});

test('a hotel rated below 1 shows no score and no reviews', () => {
  render(<RatingScoreBadge score={0.8} reviewsCount="9 reviews" />);
  // The pattern matches any text of at least one character, so this also rules out the reviews.
  expect(screen.queryByText(/./)).toBeNull();
});

// Both records share one list of images, so the expected two calls show that loading is remembered
// per record and not per list.
test("pictures are preloaded only once, even if the hotel's record is read-only", () => {
  // Replaces the real download and counts the requests.
  const preload = jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  const hotelImages = Array.from({ length: 5 }, (_, index) => `${index}.jpg`);
  const open: HotelOption = { hotelImages };
  const frozen: HotelOption = Object.freeze({ hotelImages });
  // Each record is mounted twice in a row. Unmounting between the rounds throws away component
  // state, so only memory outside the component can prevent a second preload.
  for (const item of [open, open, frozen, frozen]) {
    const { unmount } = render(<HotelSearchResultCard item={item} />);
    const strip = screen.getByTestId(/container-hotelImageGallery$/);
    // Describes a strip of five images with two in view, scrolled on by one.
    const rest = {
      contentOffset: { x: IMAGE_WIDTH },
      contentSize: { width: 5 * IMAGE_WIDTH },
      layoutMeasurement: { width: 2 * IMAGE_WIDTH },
    };
    fireEvent(strip, 'momentumScrollBegin', { nativeEvent: rest });
    fireEvent(strip, 'momentumScrollEnd', { nativeEvent: rest });
    unmount();
  }
  expect(preload).toHaveBeenCalledTimes(2);
  // An extensible record also carries the flag itself.
  expect(open.preloadComplete).toBe(true);
});

test('"View details" does not select the rate', async () => {
  const onPress = jest.fn();
  const onViewDetails = jest.fn();
  render(<HotelFarePlanCard index={2} onPress={onPress} onViewDetails={onViewDetails} />);
  await userEvent.press(screen.getByText('View details'));
  expect(onPress).not.toHaveBeenCalled();
  expect(onViewDetails).toHaveBeenCalledTimes(1);
  // The number in the test ID is the `index` given above. This press shows that the card does
  // react when it is hit outside the link.
  await userEvent.press(screen.getByTestId('hotelFarePlanCard-2'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

/**
 * Columns: the passenger's choice, the texts in the order shown, and whether the choice can be
 * removed. When `info`, `infoText` and `price` are all present, only the price remains.
 */
const choices: [Partial<SelectablePassenger>, string[], boolean][] = [
  [{ info: '11', price: '₹450' }, ['11', '₹450'], true],
  [{ info: '11' }, ['11'], true],
  [{ infoText: 'Meal added' }, ['Meal added'], true],
  [{ info: '11', infoText: 'Meal added', price: '₹450' }, ['₹450'], true],
  [{ placeholder: 'Select seat', price: '₹450' }, ['Select seat', '₹450'], false],
  [{ placeholder: 'Select seat' }, ['Select seat'], false],
];

test.each(choices)('a passenger with %j shows %j', async (choice, texts, canBeRemoved) => {
  const onClick = jest.fn();
  render(
    <GestureHandlerRootView>
      <TravellerSelection travellersInfo={[{ passengerId: 'p1', ...choice }]} onClick={onClick} />
    </GestureHandlerRootView>,
  );
  // Collects all texts in rendering order, so an unexpected extra text fails the test too.
  const shown = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(shown).toEqual(texts);

  await userEvent.press(screen.getByText(texts[0]!));
  expect(onClick).toHaveBeenLastCalledWith('p1');
  const remove = screen.queryByRole('button', { name: /^Remove/ });
  expect(Boolean(remove)).toBe(canBeRemoved);
  // Passengers with only a placeholder have nothing to remove and are finished here.
  if (!remove) return;
  await userEvent.press(remove);
  // The whole list of calls is compared, so removing must not also trigger a plain selection of
  // the same passenger.
  expect(onClick.mock.calls).toEqual([['p1'], ['p1', true]]);
});

test('the strip of passengers scrolls after a choice, not after every render', () => {
  jest.useFakeTimers();
  // Builds a new array and a new callback on each call. A scroll triggered by their identity
  // instead of the passenger's data would show up in the count.
  const strip = (info?: string) => (
    <GestureHandlerRootView>
      <TravellerSelection
        travellersInfo={[{ passengerId: 'p1', isSelected: true, info }]}
        onClick={jest.fn()}
      />
    </GestureHandlerRootView>
  );
  render(strip());
  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance;
  // Runs pending timers before counting, so that a delayed scroll is included.
  const moves = () => {
    jest.runAllTimers();
    return scrollTo.mock.calls.length;
  };
  expect(moves()).toBe(1);
  screen.rerender(strip());
  expect(moves()).toBe(1);
  screen.rerender(strip('12A'));
  expect(moves()).toBe(2);
  jest.useRealTimers();
});

// With `disablePref` the press must be swallowed: neither the button's handler nor the card's may
// run.
test.each([
  { disablePref: false, calls: 1 },
  { disablePref: true, calls: 0 },
])('the preference button never opens its card: %j', async ({ disablePref, calls }) => {
  const onPress = jest.fn();
  const onTapToSetPreferences = jest.fn();
  render(
    <FlightPreferenceCard
      flightInfo={{ disablePref }}
      onPress={onPress}
      onTapToSetPreferences={onTapToSetPreferences}
    />,
  );
  await userEvent.press(screen.getByText('Tap to set preference'));
  expect(onTapToSetPreferences).toHaveBeenCalledTimes(calls);
  expect(onPress).not.toHaveBeenCalled();
});

test('the preference button can be pressed only while it is visible', () => {
  // Starts invisible, so the first press on the button's text goes to the card behind it.
  const opacity = new Animated.Value(0);
  const onPress = jest.fn();
  const onTapToSetPreferences = jest.fn();
  render(<FlightPreferenceCard flightInfo={{}} {...{ opacity, onPress, onTapToSetPreferences }} />);
  const button = screen.getByText('Tap to set preference');
  fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
  // Wrapped in `act` so that updates caused by the new opacity are finished before the next press.
  // Half visible is already enough to press the button.
  act(() => opacity.setValue(0.5));
  fireEvent.press(button);
  expect(onTapToSetPreferences).toHaveBeenCalledTimes(1);
  act(() => opacity.setValue(0));
  fireEvent.press(button);
  // Still one call: once the button has faded out again, it no longer responds.
  expect(onTapToSetPreferences).toHaveBeenCalledTimes(1);
});

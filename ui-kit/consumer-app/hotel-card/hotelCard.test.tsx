/*
 * Renders whole cards from one base record and checks what a guest sees and can press. The helper
 * card() merges the fields under test into that record, while find() and textOf() look up parts by
 * the end of their test ID. A missing part gives null or undefined, so the tables use undefined
 * for text that must not appear. The last tests go through the gallery to check picture widths and
 * preloading, with a mock in place of real downloads.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { Color } from '../../theme/color';
import { DP } from '../../theme/dp';
import { type HotelSearchResult } from '../types';
import { ConsumerHotelSearchResultCard, IMAGE_WIDTH } from './ConsumerHotelSearchResultCard';

// In tests every view has the size 0, so the real list would render no pictures.
jest.mock('@shopify/flash-list', () => ({
  FlashList: jest.requireActual('react-native').FlatList,
}));

/**
 * The list contains "1.jpg" twice, so together with imageUrl it gives five different pictures.
 * Later tests rely on that number.
 */
const hotel: HotelSearchResult = {
  id: 50179,
  name: 'Tarvilo Amrai House',
  address: '7 Mango Lane',
  city: 'Madhuvanta',
  url: '/hotels-in-madhuvanta/tarvilo-amrai-house.html',
  imageUrl: '0.jpg',
  images: { baseUrl: 'img/', list: ['1.jpg', '2.jpg', '1.jpg', '3.jpg', '4.jpg'] },
  price: 2850,
  brandType: 'Tarvilo',
  soldOut: false,
};

const popular = { propertyTag: 'POPULAR', title: 'Popular', text: 'Booked 2h ago' };
const looking = { propertyTag: 'PEOPLE_LOOKING', text: '3 people looking' };
const fillingFast = { propertyTag: 'FILLING_FAST', text: 'Only 2 rooms left' };
/**
 * Of these four tags, only this one makes the persuasion line pressable.
 */
const homeBrand = { propertyTag: 'BRAND_CATEGORY_HOME', title: 'Home', text: 'A home for you' };

const onPress = jest.fn();
const toggleBrandModal = jest.fn();

beforeEach(() => jest.clearAllMocks());

/**
 * The inputs come last and can replace the defaults. The spread makes a new record for each call,
 * so no card built here finds its record already in the preloaded set.
 */
const card = (data: Partial<HotelSearchResult>, inputs = {}) => (
  <ConsumerHotelSearchResultCard
    data={{ ...hotel, ...data }}
    formattedCheckinDate="15 May"
    onPress={onPress}
    toggleBrandModal={toggleBrandModal}
    {...inputs}
  />
);

/**
 * The slash and the end anchor require the whole last part of the ID. The query throws if several
 * elements match.
 */
const find = (name: string) => screen.queryByTestId(new RegExp(`/${name}$`));
const textOf = (name: string): unknown => find(name)?.props.children;

// The base price is 2850, so an equal rackPrice and one of 0 must both stay hidden. An empty
// locality must not hide the distance.
test.each<[Partial<HotelSearchResult>, string, string | undefined]>([
  [{ rackPrice: 5000 }, 'label-rackPrice', '₹5,000'],
  [{ rackPrice: 2850 }, 'label-rackPrice', undefined],
  [{ rackPrice: 0 }, 'label-rackPrice', undefined],
  [{ preAppliedDiscount: 43 }, 'label-priceOffText', '43% off'],
  [{ preAppliedDiscount: 0 }, 'label-priceOffText', undefined],
  [{ location: { locality: '', distance: '2 km away' } }, 'label-distance', '2 km away'],
  [{ location: { locality: '', distance: '2 km away' } }, 'label-address', undefined],
])('a hotel with %j has the %s %s', (data, name, text) => {
  render(card(data));
  expect(textOf(name)).toBe(text);
  expect(textOf('label-discountedPrice')).toBe('₹2,850');
});

const odd = { text: 'odd' };

// Each value replaces all the listed fields at once. The last one puts null and an unexpected
// object inside a list, which a check for a list alone would let through.
test.each([undefined, null, '', {}, odd, [], [null, odd]])(
  'a hotel with %j in all optional fields is shown without them',
  (gap) => {
    const gaps = Object.fromEntries(
      [
        'images',
        'location',
        'rating',
        'admissionInfo',
        'preAppliedDiscount',
        'rackPrice',
        'price',
        'priceMsg',
        'pointsMsg',
        'primaryPersuasion',
        'secondaryPersuasion',
      ].map((key) => [key, gap]),
    );
    const { rerender } = render(card(gaps));
    expect(screen.getByText(hotel.name)).toBeVisible();
    expect(screen.getByLabelText(/picture 1 of 1$/)).toBeVisible();
    // The price is among the gaps too, so even a currency sign would be a leftover.
    expect(screen.queryByText(/undefined|null|object|₹|ratings|%/)).toBeNull();

    rerender(card({ ...gaps, soldOut: true }));
    expect(screen.getByText(hotel.name)).toBeVisible();
  },
);

test('the rating has one decimal, and the number of ratings has Indian groups of digits', () => {
  render(card({ rating: { rating: 4, reviewCount: 123456, color: 'green' } }));
  expect(screen.getByText('4.0')).toBeTruthy();
  expect(screen.getByText('1,23,456 ratings')).toBeTruthy();
});

// Without a secondary persuasion there is no line, even if the primary one has text. If both
// exist, the primary text wins; if that text is empty, the secondary text takes its place but
// keeps the colour of the primary tag.
test.each<[string, Partial<HotelSearchResult>, [string, string] | undefined]>([
  [
    'the primary text',
    { primaryPersuasion: popular, secondaryPersuasion: looking },
    [popular.text, Color.GREY_7B],
  ],
  ['nothing without a secondary persuasion', { primaryPersuasion: popular }, undefined],
  [
    'the secondary text in its own colour',
    { secondaryPersuasion: fillingFast },
    [fillingFast.text, Color.PASTEL_RED],
  ],
  [
    'the secondary text in the colour of the primary tag',
    { primaryPersuasion: { ...popular, text: '' }, secondaryPersuasion: fillingFast },
    [fillingFast.text, Color.GREY_7B],
  ],
  [
    'nothing for an unknown tag',
    { secondaryPersuasion: { propertyTag: 'NEW', text: 'Just opened' } },
    undefined,
  ],
])('the line below the price shows %s', (_, data, expected) => {
  render(card(data));
  const line = find('label-secondaryPersuasion');
  // A missing line is null and is compared as such. The style is a list, so it is flattened before
  // the colour is read.
  expect(line && [line.props.children, StyleSheet.flatten(line.props.style).color]).toEqual(
    expected ?? null,
  );
});

test('a press on the persuasion line explains the brand and never opens the hotel', async () => {
  const { rerender } = render(card({ primaryPersuasion: popular, secondaryPersuasion: looking }));
  await userEvent.press(screen.getByText(popular.text));
  expect(toggleBrandModal).not.toHaveBeenCalled();

  rerender(card({ primaryPersuasion: homeBrand, secondaryPersuasion: looking }));
  await userEvent.press(screen.getByText(homeBrand.text));
  expect(toggleBrandModal).toHaveBeenCalledWith('Tarvilo');
  expect(onPress).not.toHaveBeenCalled();

  // The name and the picture each open the hotel. These presses come after the check above, which
  // needs onPress to have no calls yet.
  await userEvent.press(screen.getByText(hotel.name));
  await userEvent.press(screen.getByLabelText('Tarvilo Amrai House, picture 1 of 5'));
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each([
  [true, 'You missed it for 15 May.', 'Check other Tarvilo below.'],
  [undefined, 'Oops! You missed it.', 'All rooms sold out for 15 May.'],
])('sold out, `soldOutInterjected` %s: "%s"', async (soldOutInterjected, missed, remark) => {
  render(card({ soldOut: true, soldOutInterjected, primaryPersuasion: popular }));
  expect([textOf('label-missedItText'), textOf('label-soldOutText')]).toEqual([missed, remark]);
  expect(screen.queryByText('₹2,850')).toBeNull();
  expect(screen.queryByText(popular.title)).toBeNull();
});

test.each([
  [{ membersDiscount: 10 }, true],
  [{ membersDiscount: 10, isLoggedIn: true }, false],
  [{ membersDiscount: 0 }, false],
])('with %j the login strip is visible: %s', async (inputs, isShown) => {
  const loginPressed = jest.fn();
  render(card({}, { ...inputs, loginPressed }));
  const strip = screen.queryByRole('button', { name: 'LOGIN to get extra 10% off' });
  expect(strip !== null).toBe(isShown);
  if (strip) await userEvent.press(strip);
  expect(loginPressed).toHaveBeenCalledTimes(isShown ? 1 : 0);
});

const pictureWidth = () => {
  const [picture] = screen.getAllByTestId(/image-hotelImageGallery$/, {
    includeHiddenElements: true,
  });
  return StyleSheet.flatten(picture!.props.style).width;
};

test('the next of several pictures is partly visible, and a single picture fills the card', () => {
  const { rerender } = render(card({}));
  expect(pictureWidth()).toBe(IMAGE_WIDTH);

  // With an empty base URL and no size suffix, the only entry equals imageUrl. The two merge, and
  // one picture is left.
  rerender(card({ images: { baseUrl: '', list: ['0.jpg'] } }));
  expect(pictureWidth()).toBe(DP.match_width);
});

test('the pictures of a hotel are preloaded only once, although its record is read-only', () => {
  const preload = jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  // Both drawings must share this one object, because the card remembers records by identity.
  // Since it is frozen, an attempt to write a mark into it would throw.
  const data = Object.freeze({ ...hotel });
  // Each drawing mounts a new card and unmounts it, so state inside the card cannot carry over to
  // the second one.
  for (const drawing of [1, 2]) {
    const { unmount } = render(
      <ConsumerHotelSearchResultCard key={drawing} data={data} imageDimension=":w-450" />,
    );
    const strip = screen.getByTestId(/container-hotelImageGallery$/);
    // The strip has moved on by one picture of five, with room for two in view.
    const rest = {
      contentOffset: { x: IMAGE_WIDTH },
      contentSize: { width: 5 * IMAGE_WIDTH },
      layoutMeasurement: { width: 2 * IMAGE_WIDTH },
    };
    fireEvent(strip, 'momentumScrollBegin', { nativeEvent: rest });
    fireEvent(strip, 'momentumScrollEnd', { nativeEvent: rest });
    unmount();
  }
  // Two drawings lead to one call, and its address joins base URL, file name and size suffix.
  expect(preload.mock.calls).toEqual([[['img/4.jpg:w-450']]]);
});

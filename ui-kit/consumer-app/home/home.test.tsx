/*
 * Renders the widgets of the home page and checks what the guest sees and what a press reports to
 * the caller. The tests share one mock callback. The press tests compare its complete list of
 * calls, so a doubled report fails just like a missing one. The last cases feed each list with
 * malformed records and then with null instead of a list.
 */
import { render, screen, userEvent, within } from '@testing-library/react-native';
import { type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { type ReactTestRendererJSON } from 'react-test-renderer';
import { AppSourceAndTag, type BookingProps } from '../../enums/published';
import { BookingOnHome } from './BookingOnHome';
import { DealsOnHome } from './DealsOnHome';
import { GuestGreeting } from './GuestGreeting';
import { PopularCityList } from './PopularCityList';
import { RecentSearch } from './RecentSearch';
import { RenderBanner } from './RenderBanner';
import { RenderCarousel } from './RenderCarousel';
import { ZedoVederaVuZivo } from './ZedoVederaVuZivo';

/**
 * Lets a query also find elements that are hidden from screen readers. The query for the city
 * picture uses it.
 */
const hidden = { includeHiddenElements: true };
const onPress = jest.fn();

// Without this, calls from an earlier test would still be in `mock.calls`, and the exact
// comparisons would fail.
beforeEach(() => onPress.mockClear());

test('"Near You" has an icon instead of a picture, and reports its name like any city', async () => {
  // The names differ only in case, which shows that the match is exact. The first city has an
  // `icon`, too, and it must be ignored.
  const popularCities = [
    { name: 'Near You', icon: 'near.png' },
    { name: 'near you', icon: 'town.png' },
  ];
  render(<PopularCityList popularCities={popularCities} onPress={onPress} />);
  expect(screen.getByTestId(/icon-quickCity-nearBy-0$/)).toBeTruthy();
  expect(screen.getByTestId(/image-quickCity-1$/, hidden)).toBeTruthy();

  await userEvent.press(screen.getByText('Near You'));
  expect(onPress.mock.calls).toEqual([['Near You']]);
});

test('a press on a brand reports its record', async () => {
  const data = [
    { title: 'Tarvilo', icon: '1.png', bullets: [{ icon: 'wifi.png', text: 'Fast Wi-Fi' }] },
    { title: 'Tarvmont', icon: '2.png', bullets: [] },
  ];
  render(<ZedoVederaVuZivo title="Our brands" data={data} onPress={onPress} />);
  // This press lands on a bullet, not on the title, and must still report the whole brand. The
  // second brand has no bullets and is pressed by its title.
  await userEvent.press(screen.getByText('Fast Wi-Fi'));
  await userEvent.press(screen.getByText('Tarvmont'));
  expect(onPress.mock.calls).toEqual([[data[0]], [data[1]]]);
});

// On the home page the height follows from the width: at a width of 390, the ratio 39 / 11 gives
// 110 and 104 / 37 gives about 139. With the source "offer" the tag has no effect on the size.
test.each([
  ['homepage200', 'bannerSignup', { aspectRatio: 4.8 }],
  ['homepage200', 'bannerWhatsapp', { aspectRatio: 104 / 37 }],
  ['homepage200', undefined, { aspectRatio: 39 / 11 }],
  ['offer', 'bannerSignup', { height: 112 }],
])('a banner has a fixed size: source %s, tag %s', async (source, tag, place) => {
  const data = { img: 'banner.png' };
  render(<RenderBanner data={data} source={source} tag={tag} onBannerPress={onPress} />);
  // The picture is the first child of the frame. It is read from the tree because it has a test id
  // only on the home page.
  const [picture] = (screen.toJSON() as ReactTestRendererJSON).children as ReactTestRendererJSON[];
  expect(StyleSheet.flatten(picture?.props['style'])).toMatchObject(place);
  await userEvent.press(screen.getByRole('button'));
  expect(onPress.mock.calls).toEqual([[data]]);
});

/**
 * Five deals are one more than the second case below expects, so that case can tell a shortened
 * list from a full one.
 */
const deals = ['hills', 'lakes', 'coast', 'old-towns', 'temples'].map((name) => ({
  img: `${name}.png`,
  url: `/deals/${name}`,
}));

// Each row holds the props, the expected names in order, and whether the box for e-mail appears. A
// single deal with the source "offer" is not drawn for a subscribed guest, but it is drawn with
// the tag "heroDeals".
test.each([
  [{}, ['Deal: hills', 'Deal: lakes', 'Deal: coast', 'Deal: old towns', 'Deal: temples'], false],
  [{ source: 'offer' }, ['Deal: hills', 'Deal: lakes', 'Deal: coast', 'Deal: old towns'], true],
  [{ source: 'offer', subscribed: true, data: deals.slice(0, 1) }, [], false],
  [{ source: 'offer', tag: 'heroDeals', data: deals.slice(0, 1) }, ['Deal: hills'], false],
])('the list of deals with the props %j', (inputs, names, offersMail) => {
  // `inputs` comes last, so the `data` of a row replaces the five deals.
  render(<DealsOnHome data={deals} handleDealPress={onPress} {...inputs} />);
  const drawn = screen.queryAllByRole('button', { name: /^Deal/ });
  expect(drawn.map((deal) => deal.props.accessibilityLabel)).toEqual(names);
  expect(screen.queryByText('Subscribe') !== null).toBe(offersMail);
  expect(screen.queryByText('View All') !== null).toBe(!('source' in inputs));
});

test('a recent search shows its dates and guests, and a press reports its place', async () => {
  // The second entry below has a city and the singular "1 guest". The third has empty dates, so no
  // separator may remain before "3 guests".
  const search = { displayCheckIn: '14 Aug', displayCheckOut: '16 Aug', guests: 2 };
  const recentSearches = [
    { ...search, cardSearchTitle: 'Kesarpur' },
    { ...search, cardSearchTitle: 'Tarvilo Inn', city: 'Madhuvanta', guests: 1 },
    { cardSearchTitle: 'Suryanagar', displayCheckIn: '', displayCheckOut: '', guests: 3 },
  ];
  render(<RecentSearch recentSearches={recentSearches} fnPressRecentItem={onPress} />);
  expect(screen.getByText('14 Aug - 16 Aug, 2 guests')).toBeVisible();
  expect(screen.getByText('3 guests')).toBeVisible();
  // `\s` matches the break between the city and the dates, whether the query sees it as a new line
  // or as a space.
  await userEvent.press(screen.getByText(/^Madhuvanta\s14 Aug - 16 Aug, 1 guest$/));
  expect(onPress.mock.calls).toEqual([['Tarvilo Inn', 'Madhuvanta']]);
});

test('a press on a story reports only its URL and title', async () => {
  const story = { image: '1.png', url: '/stories/1', title: 'Two days', subTitle: '', tags: [] };
  // The link has an empty name and no callback, so the card of the story must be the only button.
  const blogs = { title: 'Stories', link: { name: '', url: '/stories' }, data: [story] };
  render(<RenderCarousel blogs={blogs} onTravelBlogPress={onPress} />);
  await userEvent.press(screen.getByText('Two days'));
  expect(onPress.mock.calls).toEqual([[{ url: '/stories/1', title: 'Two days' }]]);
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test.each([
  ['mIXED', 'Hi MIXED!'],
  ['', 'Hi there!'],
  [undefined, 'Hi there!'],
])('greets %s', (firstName, line) => {
  render(<GuestGreeting firstName={firstName} />);
  // "Hi MIXED!" is spread over two nested texts, so only the heading around them can match it.
  expect(screen.getByText(line)).toBeVisible();
});

/**
 * The button shows the amount with a separator, "Pay 12,500 now", but the callback must get the
 * action unchanged.
 */
const pay = { name: 'Pay 12500 now', type: 'FULL_PAYMENT', endpoint: 'pay' } as const;
const map = { name: 'Directions', type: 'MAP_LINK', endpoint: 'map' } as const;
/**
 * `actions` is loosely typed so that a test can pass unknown types and broken entries.
 */
const stay = (bookingId: string, actions: unknown[]) => ({
  bookingId,
  city: 'Madhuvanta',
  property: `Hotel ${bookingId}`,
  displayCheckIn: '14 Aug',
  displayCheckOut: '16 Aug',
  actions,
});
const trips = (data: object[]) => ({ title: '', data }) as BookingProps;

test('each press on a booking is reported once, for the part that was pressed', async () => {
  // In the second booking the first action has an unknown type and the third is beyond the two
  // places of a tile. Neither may be drawn, which leaves only "Directions".
  const booking = trips([stay('1', [pay, map]), stay('2', [{ ...pay, type: 'NEW' }, map, pay])]);
  render(<BookingOnHome booking={booking} _bookingCtaCallback={onPress} />);
  const second = within(screen.getByTestId(/button-bookingTile-1$/));
  expect(second.queryByText('Pay 12,500 now')).toBeNull();

  await userEvent.press(screen.getByText('Pay 12,500 now'));
  await userEvent.press(second.getByText('Directions'));
  // The tile draws a space before the name of the hotel, so the text has to start with one here.
  await userEvent.press(screen.getByText(' Hotel 2'));
  await userEvent.press(screen.getByText(/^See all/));
  // The buttons lie inside a tile that can be pressed as well. If a press on a button also reached
  // the tile, an extra NAVIGATE entry would break this comparison.
  expect(onPress.mock.calls.flat()).toEqual([
    { type: 'BOOKING_CTA_TAPPED', data: { bookingId: '1', action: pay } },
    { type: 'BOOKING_CTA_TAPPED', data: { bookingId: '2', action: map } },
    {
      type: 'NAVIGATE',
      data: { bookingId: '2', action: { name: 'BookingDetail', navigate: 'navigate' } },
    },
    {
      type: 'SEE_ALL_BOOKING',
      data: { action: { name: 'BookingsTab', endpoint: 'BookingsTab' } },
    },
  ]);
});

/**
 * Turned into text by mistake, this object would read "[object Object]", which the search for
 * "object" below finds.
 */
const odd = { text: 'odd' };
/**
 * Adds each value twice, once as the record itself and once under all the given keys of an object,
 * so five values give ten records. The pair for "text" includes a record with usable texts, and
 * null follows it again, so broken records stand on both sides of it.
 */
const oddRecords = (...keys: string[]): never[] =>
  [null, undefined, 'text', null, odd].flatMap((value) => [
    value as never,
    Object.fromEntries(keys.map((key) => [key, value])) as never,
  ]);

// Each row has a function instead of a finished element, so that the test can draw the same widget
// again with another list.
test.each<[string, (list: never[]) => ReactElement, never[]]>([
  [
    'cities',
    (list) => <PopularCityList popularCities={list} onPress={onPress} />,
    oddRecords('name', 'icon'),
  ],
  [
    'brands',
    (list) => <ZedoVederaVuZivo title="Our brands" data={list} />,
    [...oddRecords('title', 'icon', 'bullets'), { title: 'A', bullets: [null, {}, odd] } as never],
  ],
  [
    'deals',
    (list) => <DealsOnHome data={list} handleDealPress={onPress} source={AppSourceAndTag.OFFER} />,
    oddRecords('img', 'url'),
  ],
  [
    'searches',
    (list) => <RecentSearch recentSearches={list} fnPressRecentItem={onPress} />,
    oddRecords('cardSearchTitle', 'displayCheckIn', 'guests'),
  ],
  [
    'stories',
    (list) => <RenderCarousel blogs={{ title: odd as never, link: odd as never, data: list }} />,
    oddRecords('image', 'url', 'title', 'subTitle', 'tags'),
  ],
  [
    'bookings',
    (list) => <BookingOnHome booking={trips(list)} _bookingCtaCallback={onPress} />,
    [...oddRecords('bookingId', 'city', 'property', 'actions'), stay('1', [null, odd]) as never],
  ],
])('malformed records do not break the list of %s', (_, widget, list) => {
  const { rerender } = render(widget(list));
  // A widget that throws fails the test by itself. This line finds the quieter case, where a bad
  // value ends up as a word on the screen.
  expect(screen.queryByText(/undefined|null|object/)).toBeNull();
  // Needs no check afterwards: it passes if the widget accepts null instead of a list without
  // throwing.
  rerender(widget(null as never));
});

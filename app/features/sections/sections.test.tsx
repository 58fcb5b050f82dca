/*
 * Renders whole pages through `ComponentMapping` with a real store and checks what a guest sees
 * and what a press causes. `open` is the common start: it creates a store, draws the page and
 * returns the store with the list of dispatched actions. The tests then change the state by
 * dispatching, press elements, and look at the screen, the spied navigation or the actions. The
 * subscription test goes further and sends its requests to the demo server, which `steer` can tell
 * to fail.
 */
import { Toast } from '@tarvilo/base';
import { AppSourceAndTag } from '@tarvilo/ui-kit';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import {
  fetchBannerModal,
  fetchBannerModalFailed,
  fetchBannerModalSucceeded,
  homeReducer,
} from '#/state/home/slice';
import { type PageSections } from '#/state/home/types';
import { fetchOffersDataSucceeded, offerReducer } from '#/state/offers/slice';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { searchReducer, updateRecentSearches } from '#/state/search/slice';
import { callDemoServer } from '#test/demoServer';
import { openStore } from '#test/store';
import { SubscribeDealAPI } from './api';
import { ComponentMapping } from './ComponentMapping';
import { handleEmailCheck } from './SubscribeDeals';
// Import these modules here, because they are lazy. Loading them at the first render takes longer
// than a test waits.
import '#/core/components/SheetPanel';
import './BannerTerms';

beforeEach(() => jest.spyOn(console, 'log').mockReturnValue());

const { steer } = callDemoServer();

/**
 * Each call makes a new store, so no searches, login or offers carry over from one test to the
 * next. It holds the four reducers that the sections and sheets read.
 */
function open(data: PageSections, source: string = AppSourceAndTag.HOME) {
  const opened = openStore({ homeReducer, offerReducer, profileReducer, searchReducer });
  opened.draw(<ComponentMapping data={data} source={source} />);
  return opened;
}

/**
 * `url` is empty by default because a sign-up banner works without one. The other types that open
 * something need it.
 */
const banner = (actionType: string, url = '') => ({ img: 'a.png', action: { actionType, url } });
const deal = (name: string) => ({ img: `${name}.png`, url: `/deals/${name}` });
const deals = { title: 'Deals', data: [deal('monsoon'), deal('old-towns')] };

/** Finds the sections, each by a text that no other section has. */
const drawn = () =>
  screen
    .getAllByText(/^(Deals|Quick search|Our brands|Recent searches|Stories|Deal of the week)$/)
    .map(({ props }) => props.children);

// The columns are the title, the page, its source, whether the guest has searched before, and the
// expected headings. In the first row three of the nine keys are dropped: `footerMsg`,
// `imageCarousel` and `brandsOfMonth`. `imageCarousel` has the same title as the real carousel, so
// drawing it by mistake would show "Stories" twice.
test.each<[string, PageSections, string, boolean, string[]]>([
  [
    'in the order of the server, without what this version does not know',
    {
      footerMsg: 'Sleep well',
      deals,
      imageCarousel: { title: 'Stories' },
      heroDeals: { title: 'Deal of the week', ...deal('first-stay') },
      recentSearches: true,
      carouselWidget1: { title: 'Stories', data: [] },
      brandsOfMonth: { data: [] },
      brands: { data: [] },
      quickSearch: { title: 'Quick search', cities: [] },
    },
    AppSourceAndTag.HOME,
    true,
    ['Deals', 'Deal of the week', 'Recent searches', 'Stories', 'Our brands', 'Quick search'],
  ],
  [
    'without recent searches on the offers, and without empty sections',
    { recentSearches: true, brands: {}, heroDeals: undefined, quickSearch: undefined, deals },
    AppSourceAndTag.OFFER,
    true,
    ['Deals'],
  ],
  [
    'without recent searches where there are none',
    { recentSearches: true, deals },
    AppSourceAndTag.HOME,
    false,
    ['Deals'],
  ],
])('sections are drawn %s', (_, data, source, hasSearched, expected) => {
  const { store } = open(data, source);
  // Dispatched after the first render on purpose or not, this makes the section appear through its
  // own subscription to the store, as the page data does not change.
  if (hasSearched) act(() => store.dispatch(updateRecentSearches([{ cardSearchTitle: 'Goa' }])));
  // `getAllByText` returns matches in the order of the tree, so this compares the order as well as
  // the contents.
  expect(drawn()).toEqual(expected);
});

test('banners open what their action says, and a signed-in guest sees no sign-up banner', () => {
  const follow = jest.spyOn(NavigationService, 'navigateUsingDeeplink').mockReturnValue(false);
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue();
  const { store } = open({
    bannerSignup: banner('signup'),
    bannerOne: banner('deeplink', 'guests://tarvilo/refer-and-earn'),
    bannerTwo: banner('deeplink', 'guests://tarvilo/refer-and-earn/'),
    bannerThree: { img: 'a.png' },
  });
  // The `$` makes the key match to its end, so that one banner cannot be mistaken for another with
  // a longer name.
  const press = (key: string) =>
    fireEvent.press(screen.getByTestId(RegExp(`button-banner-home${key}$`)));
  ['bannerOne', 'bannerTwo', 'bannerThree'].forEach(press);
  // The first link ends in `refer-and-earn` and opens the screen directly. The second has a slash
  // after it, so its last segment is empty and it is followed as a link. The third banner has no
  // action and adds no call to either list.
  expect(navigate.mock.calls).toEqual([['ReferAndEarn']]);
  expect(follow.mock.calls).toEqual([['guests://tarvilo/refer-and-earn/']]);

  press('bannerSignup');
  // The close button stands for an open sheet; `getByRole` throws if there is none.
  screen.getByRole('button', { name: 'Close' });
  // One change of the login state has two effects: the sheet closes and the sign-up banner goes
  // away.
  act(() => store.dispatch(toggleLoggedIn(true)));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  expect(screen.queryByTestId(/button-banner-homebannerSignup$/)).toBeNull();
});

test('of two recent searches for hotels with the same name, the pressed one is repeated', () => {
  const { store, actions } = open({ recentSearches: true });
  const searches = ['goa', 'puri'].map((city) => ({ cardSearchTitle: 'Sea View', data: { city } }));
  act(() => store.dispatch(updateRecentSearches(searches)));
  // Empties the recorded list in place, so that the next check sees just what the press
  // dispatches.
  actions.length = 0;
  fireEvent.press(screen.getByText(/^puri/));
  // Comparing with an array of one also checks that nothing else was dispatched. Both titles are
  // "Sea View", so the city has to decide, and the second search must be the one that is repeated.
  expect(actions).toMatchObject([{ payload: { _city: searches[1] } }]);
});

test('the terms of a banner open at once, and close if they cannot be loaded', async () => {
  const { store, actions } = open({ bannerOne: banner('serviceGuarantee', '/terms') });
  const openTerms = () => fireEvent.press(screen.getByRole('button', { name: /^Banner/ }));
  openTerms();
  // The sheet does not load its text, so the press itself has to request it.
  expect(actions).toContainEqual(fetchBannerModal('/terms'));
  const terms = { title: 'Our promise', termsTitle: 'Terms', terms: '<p>All stays</p>' };
  act(() => {
    store.dispatch(fetchBannerModalSucceeded({ ...terms, subTitle: '', data: [] }));
  });
  await screen.findByText('Our promise');
  fireEvent.press(screen.getByRole('button', { name: 'Terms' }));
  await screen.findByText('All stays');

  act(() => void store.dispatch(fetchBannerModalFailed()));
  // `CloseAfterFailure` waits 500 ms before it closes the sheet, so the text is still there right
  // after the failure.
  await waitFor(() => expect(screen.queryByText('All stays')).not.toBeOnTheScreen());
  // An earlier failure must not keep the terms from being opened again.
  openTerms();
  await screen.findByText('Our promise');
});

test('a guest can subscribe to the deals, even if the first attempt fails', async () => {
  const toast = jest.spyOn(Toast, 'show').mockReturnValue();
  const { store } = open({ deals }, AppSourceAndTag.OFFER);
  // Puts offers into the store first, because the last check reads `subscribed` from inside
  // `offerReducer.data`.
  act(() => void store.dispatch(fetchOffersDataSucceeded({ data: { deals } })));
  // The section and the form both have a "Subscribe" text. The sheets are drawn after the
  // sections, so the last match is the section's button while the sheet is closed and the form's
  // button once it is open.
  const press = () => fireEvent.press(screen.getAllByText('Subscribe').at(-1)!);
  press();
  const field = await screen.findByLabelText('Email');
  // The field is still empty, so this press must show the error.
  press();
  screen.getByText('Enter a valid email address');

  fireEvent.changeText(field, 'ishani@example.com');
  const message = 'No such mailbox';
  // `times: 1` lets the next attempt succeed with the same form.
  await steer({ do: 'fail', match: 'subscribe', times: 1, message });
  press();
  await waitFor(() => expect(toast).toHaveBeenCalledWith(message, true));
  // The spy still calls the real function. It is set after the failed attempt, so it counts the
  // second attempt alone.
  const send = jest.spyOn(SubscribeDealAPI, 'subscribeDeals');
  const button = screen.getAllByText('Subscribe').at(-1)!;
  fireEvent.press(button);
  // Submits again while the first request is running. The saga uses `takeLeading`, which ignores
  // this one, hence the single call expected below.
  fireEvent(field, 'submitEditing');
  await screen.findByText('Thank you! New deals will come by mail.');
  expect(send).toHaveBeenCalledTimes(1);
  expect(store.getState().offerReducer.data?.subscribed).toBe(true);
});

// The first valid row has spaces around it, which are trimmed. The last row shows that the whole
// text must be an address, not just a part of it.
test.each([
  ['', false],
  [' ishani.t+deals@mail.example.travel ', true],
  ['ishani@example', false],
  ['ishani@example.c', false],
  ['ishani@example.c0m', false],
  ['ishani.example.com', false],
  ['to: ishani@example.com', false],
])('"%s" is a valid email address: %s', (email, isAddress) => {
  expect(handleEmailCheck(email) === '').toBe(isAddress);
});

import { AnalyticsEventsStack } from '@tarvilo/base';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { FromScreen } from '#/state/property/constants';
import { takeLink } from './linkIntake';
import { navigationRef } from './navigationRef';
import { NavigationService } from './NavigationService';
import { openHotel } from './openHotel';
import { SCREENS, TABS } from './routes';
import { openApp } from './testApp';

const { goBack, navigate, navigateToTab, navigateUsingDeeplink, popRoute, push, replace, reset } =
  NavigationService;

const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const current = () => {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return { name, params };
};

function closeWindow() {
  openApp();
  screen.unmount();
}

test.each([
  ['the first navigator is ready', () => {}],
  ['the window opens again', closeWindow],
])('of several links that arrive before %s, the last one is opened', (_, begin) => {
  begin();
  navigate(SCREENS.WALLET);
  takeLink('user/orvane');
  takeLink('invite/ABC123');
  openApp();
  expect(openScreens()).toEqual(['Home', 'ReferralSignUp']);
});

test('links open pages in a new window while the old one still renders, and after it has closed', () => {
  const { redraw } = openApp();
  const { unmount } = screen;
  openApp();
  redraw();
  act(() => takeLink('user/orvane'));
  unmount();
  expect(openScreens()).toEqual(['Home', 'Membership']);
});

test('a required update is shown as soon as the navigator is ready', () => {
  reset(SCREENS.FORCE_UPGRADE);
  openApp();
  expect(openScreens()).toEqual(['ForceUpgrade']);
});

test.each<[string, () => void, string[], object]>([
  [
    'navigate goes back to an open screen and gives it new parameters',
    () => navigate(SCREENS.OFFERS_SRP, { dealName: 'second', dealParams: {} }),
    ['Home', 'OffersSrp'],
    { name: 'OffersSrp', params: { dealName: 'second', dealParams: {} } },
  ],
  [
    'navigate opens a screen that is not open',
    () => navigate(SCREENS.HELP_AND_SUPPORT),
    ['Home', 'OffersSrp', 'Wallet', 'HelpAndSupport'],
    { name: 'HelpAndSupport' },
  ],
  [
    'push always adds a screen',
    () => push(SCREENS.WALLET),
    ['Home', 'OffersSrp', 'Wallet', 'Wallet'],
    { name: 'Wallet' },
  ],
  [
    'replace puts a screen in the place of the top one',
    () => replace(SCREENS.MEMBERSHIP),
    ['Home', 'OffersSrp', 'Membership'],
    { name: 'Membership' },
  ],
  ['navigate opens a tab from anywhere', () => navigate(TABS.TRIPS), ['Home'], { name: 'Trips' }],
  [
    'navigateToTab passes parameters to the tab',
    () => navigateToTab(TABS.PROFILE, { openLoginSheet: true }),
    ['Home'],
    { name: 'Profile', params: { openLoginSheet: true } },
  ],
  ['goBack closes one screen', goBack, ['Home', 'OffersSrp'], { name: 'OffersSrp' }],
  ['popRoute closes several screens', () => popRoute(2), ['Home'], { name: 'Search' }],
  [
    'reset closes all screens and opens one',
    () => reset(SCREENS.FORCE_UPGRADE),
    ['ForceUpgrade'],
    { name: 'ForceUpgrade' },
  ],
])('%s', (_, move, stack, route) => {
  openApp();
  act(() => navigate(SCREENS.OFFERS_SRP, { dealName: 'first', dealParams: {} }));
  act(() => push(SCREENS.WALLET));
  act(move);
  expect(openScreens()).toEqual(stack);
  expect(current()).toMatchObject(route);
});

test.each([
  ['', [], 'Screen Wallet'],
  ['guests://tarvilo/', [], 'Screen Search'],
  ['https://www.tarvilo.in/?utm_source=x', [], 'Screen Search'],
  ['https://site.example/Search', [], 'Screen WebView'],
  ['guests://tarvilo/Invite/ABC1', ['guests://tarvilo/invite/ABC1'], 'Screen Wallet'],
  [
    'https://www.tarvilo.in/Hotels-In-Goa?couponCode=ABC#rooms',
    ['guests://tarvilo/hotels-in-goa?couponCode=ABC'],
    'Screen Wallet',
  ],
  ['/user/bookings', ['guests://tarvilo/user/bookings'], 'Screen Wallet'],
  ['user/bookings', ['guests://tarvilo/user/bookings'], 'Screen Wallet'],
  ['guests://tarvilo/offers', ['guests://tarvilo/offers'], 'Screen Wallet'],
])('opening the address "%s" from a page', async (address, links, shown) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear();
  openApp();
  act(() => navigate(SCREENS.WALLET));
  await act(async () => expect(navigateUsingDeeplink(address)).toBe(false));
  expect(openURL.mock.calls.flat()).toEqual(links);
  expect(screen.getByText(shown)).toBeVisible();
});

test('a double press opens a page only once', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear();
  openApp();
  const press = async () => {
    navigateUsingDeeplink('deals/monsoon');
    openHotel({ from: FromScreen.SRP, itemData: { hotelName: 'amrai' }, extraData: {} });
  };
  await act(press);
  await act(press);
  expect(openURL).toHaveBeenCalledTimes(1);
  expect(openScreens()).toEqual(['Home', 'PDP']);
});

test('a press on a tab opens and logs it, even if the tab is open already', () => {
  openApp();
  const earlier = AnalyticsEventsStack.getEvents().length;
  const profile = screen.getByRole('tab', { name: 'Profile' });
  fireEvent.press(profile);
  fireEvent.press(profile);
  expect(current().name).toBe('Profile');
  const press = {
    eventName: 'user_interaction',
    eventAttributes: expect.objectContaining({
      label: 'Profile',
      action: 'Profile clicked',
      category: 'Bottom Navigation Bar',
    }),
  };
  expect(AnalyticsEventsStack.getEvents().slice(earlier)).toMatchObject([press, press]);
});

test('nothing leaves the screen of a required update', () => {
  openApp();
  act(() => reset(SCREENS.FORCE_UPGRADE));
  const ways = [
    () => navigate(TABS.SEARCH),
    () => navigateToTab(TABS.TRIPS),
    () => push(SCREENS.WALLET),
    () => replace(SCREENS.WALLET),
    () => reset(SCREENS.HOME),
    () => void navigateUsingDeeplink('https://www.tarvilo.in/'),
    () => takeLink('user/orvane'),
  ];
  for (const way of ways) act(way);
  expect(openScreens()).toEqual(['ForceUpgrade']);
});

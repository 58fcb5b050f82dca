import { EventName } from './eventNames';
import {
  type AnalyticsAttributes,
  argsTracker,
  events,
  logToEveryService,
  tapTracker,
  tracker,
} from './events';

const onHome = { category: 'App HomePage' };

export const AppLaunch = () => events(EventName.APP_LAUNCH, {}, logToEveryService());
export const AppFirstOpen = () => events(EventName.EVENT_FIRST_OPEN, {}, logToEveryService());

export function TrackScreen({ args }: { args: AnalyticsAttributes }) {
  events(EventName.SCREEN_NAVIGATION, args, { FIREBASE: true, CLEVERTAP: false });
}

export const BottomNavigationBar = tapTracker({ category: 'Bottom Navigation Bar' });
export const SkipToHomeClicked = tapTracker(onHome);

// Home page, deals and discover
export const searchTarviloClicked = tapTracker({ ...onHome, action: 'Search Tarvilo Clicked' });
export const RecentSearchesOnHome = tapTracker({ ...onHome, action: 'Recent Search Clicked' });
export const QuickHotelSearchClicked = tapTracker();
export const HomeDealClicked = tapTracker({ ...onHome, action: 'Deal Banner Clicked' });
export const SubscribeDealsClicked = tapTracker(onHome);
export const SubscriberEvent = tracker(EventName.SUBSCRIBER_EVENT);
export const HomeScreenWalletClicked = tapTracker(onHome);
export const HomeScreenCallIconClicked = tapTracker(onHome);
export const HomeScreenSignupBannerClicked = argsTracker(EventName.USER_INTERACTION, onHome);
export const HomeScreenWhatsAppOptinClicked = argsTracker(EventName.USER_INTERACTION, onHome);
export const HomeScreenSeviceGuranateeClicked = argsTracker(EventName.USER_INTERACTION, onHome);
export const LoyaltyProgramBannerClicked = tapTracker({ category: 'App homepage' });
export const ReferAndEarnBannerClicked = tapTracker({ category: 'App homepage' });
export const DiscoverChipPressed = tapTracker(onHome);
export const DiscoverTravelBlogPressed = tapTracker(onHome);

export function DealBannerClicked(title: string, link: string) {
  events(EventName.DEALS_CLICKED, { Deal_Name: title, Deal_link: link }, logToEveryService());
}

import { EventName } from './eventNames';
import { argsTracker, events, logToEveryService, tapTracker, tracker } from './events';

const inSearch = { category: 'Search Modal' };

export const AutoSuggestSearchAnalaytics = argsTracker(EventName.AUTOSUGGEST_SEARCH);
export const GasTasSuggestionsClicked = tapTracker({ ...inSearch, action: 'Location Selected' });
export const PopularSearchCityClicked = tapTracker({ ...inSearch, action: 'City Selected' });
export const AllCitiesSearchClicked = tapTracker({ ...inSearch, action: 'City Selected' });
export const RecentSearchCityClicked = tapTracker({ ...inSearch, action: 'Recent Search Clicked' });
export const DatePickerProfileCtaClicked = tapTracker({ action: 'Date Picker CTA Clicked' });
export const GuestPickerCtaClicked = tapTracker({
  ...inSearch,
  action: 'Guest Picker CTA Clicked',
});
export const UpdateButtonSrpClicked = tapTracker(inSearch);

// Results page
export const SrpSearchedHotels = tracker(EventName.EVENT_SEARCHED_HOTELS);
export const onResultOnSearchingHotels = tracker(EventName.SEARCH_HOTEL_NO_RESULT);
export const HotelCardClicked = tapTracker();
export const HotelSoldCardClicked = tapTracker();
export const SrpGalleryPressed = tapTracker({ category: 'Listing Page' });
export const SrpFilterPressed = tapTracker();
export const FilterSelected = tracker(EventName.EVENT_FILTERS);

export function SrpPageFetched(pageNumber: number) {
  events(EventName.SRP_PAGE_FETCHED, { pageNumber }, logToEveryService());
}

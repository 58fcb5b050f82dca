/*
 * Passes the tapped hotel to the store, navigates to its page and reports the tap, adding the stay
 * of the last search unless the hotel is sold out.
 */
import { HotelCardClicked, HotelSoldCardClicked } from '#/core/analytics/searchEvents';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SCREENS } from '#/core/navigation/routes';
import { FromScreen } from '#/state/property/constants';
import { readHotelPath } from '#/state/property/searchedHotel';
import { pushPdpScreen } from '#/state/property/slice';
import { selectLastSearchedData } from '#/state/search/selectors';
import { type HotelSearchResult } from '#/state/search/types';
import { store } from '#/state/store/storeRef';
import { getStayTexts } from './stayTexts';

const category = 'Listing Page';

/** Opens the page of a hotel from the list. */
export function openHotel({ id, name, address, city, imageUrl, url, soldOut }: HotelSearchResult) {
  const itemData = { imageUrl, name, address, id, url, ...readHotelPath(url), link: url };
  // The dispatch is synchronous, so the reducers have handled the hotel before the navigation
  // starts.
  store.dispatch(pushPdpScreen({ itemData, from: FromScreen.SRP, extraData: {} }));
  NavigationService.navigate(SCREENS.PDP);

  // A sold-out hotel opens like the others. Only its analytics event differs, and the early return
  // keeps the second event from being sent too.
  if (soldOut) {
    HotelSoldCardClicked({ category, action: 'SoldOut Hotel Card Clicked' });
    return;
  }
  const search = selectLastSearchedData(store.getState());
  const { checkIn, checkOut } = getStayTexts(search);
  HotelCardClicked({
    category,
    action: 'Hotel Card Clicked',
    label: `${id}|${city}`,
    checkin_date: checkIn,
    checkout_date: checkOut,
    guests: search.guests,
  });
}

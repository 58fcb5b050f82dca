/*
 * Hands a hotel of the list to the shared openHotel and reports the tap, taking the stay from the
 * search that the caller passes in.
 */
import { HotelCardClicked, HotelSoldCardClicked } from '#/core/analytics/searchEvents';
import { openHotel } from '#/core/navigation/openHotel';
import { FromScreen } from '#/state/property/constants';
import { getListedHotel } from '#/state/property/searchedHotel';
import { getStayTexts } from '#/state/search/stay';
import { type HotelSearchResult, type SearchCardRecord } from '#/state/search/types';

const category = 'Listing Page';

export function openListedHotel(hotel: HotelSearchResult, search: SearchCardRecord) {
  openHotel({ itemData: getListedHotel(hotel), from: FromScreen.SRP, extraData: {} });

  // The page has been opened by now, so this return skips only the event with the stay, which
  // would count the tap twice.
  if (hotel.soldOut) {
    HotelSoldCardClicked({ category, action: 'SoldOut Hotel Card Clicked' });
    return;
  }
  const { checkIn, checkOut } = getStayTexts(search);
  HotelCardClicked({
    category,
    action: 'Hotel Card Clicked',
    label: `${hotel.id}|${hotel.city}`,
    checkin_date: checkIn,
    checkout_date: checkOut,
    guests: search.guests,
  });
}

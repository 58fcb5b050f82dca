import { PdpNearbyHotelClicked } from '#/core/analytics/bookingEvents';
import { openHotel } from '#/core/navigation';
import { FromScreen } from '#/state/property/constants';
import { getListedHotel } from '#/state/property/searchedHotel';
import { type PropertyDetailsData } from '#/state/property/types';
import { type HotelSearchResult } from '#/state/search/types';

/** Opens the page of another hotel on top of this one. */
export function openNearbyHotel(hotel: HotelSearchResult, shown: PropertyDetailsData) {
  const itemData = getListedHotel(hotel);
  // Without city and name, the server cannot find the hotel.
  if (!itemData.city || !itemData.hotelName) return;

  PdpNearbyHotelClicked({
    previousPID: shown.id,
    clickedPID: hotel.id,
    action: 'Nearby Tarvilo Clicked',
    label: `State:${describe(shown)}`,
  });
  openHotel({
    from: FromScreen.PDP,
    extraData: { itemData: hotel },
    itemData: { ...itemData, images: hotel.imageUrl },
  });
}

function describe({ soldOut, availabilityText }: PropertyDetailsData) {
  if (soldOut) return 'SoldOut';
  return availabilityText ? 'LimitedRooms' : 'Available';
}

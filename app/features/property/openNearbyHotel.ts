import { PdpNearbyHotelClicked } from '#/core/analytics/bookingEvents';
import { openHotel } from '#/core/navigation';
import { FromScreen } from '#/state/property/constants';
import { readHotelPath } from '#/state/property/searchedHotel';
import { type PropertyDetailsData } from '#/state/property/types';
import { type HotelSearchResult } from '#/state/search/types';

/** Opens the page of another hotel above the one on show. */
export function openNearbyHotel(hotel: HotelSearchResult, shown: PropertyDetailsData) {
  const { id, name, address, imageUrl, url } = hotel;
  const path = readHotelPath(url);
  // Without both, nobody could tell which hotel is meant.
  if (!path.city || !path.hotelName) return;

  PdpNearbyHotelClicked({
    previousPID: shown.id,
    clickedPID: id,
    action: 'Nearby Tarvilo Clicked',
    label: `State:${describe(shown)}`,
  });
  openHotel({
    from: FromScreen.PDP,
    extraData: { itemData: hotel },
    itemData: { images: imageUrl, imageUrl, name, address, id, url, ...path, link: url },
  });
}

function describe({ soldOut, availabilityText }: PropertyDetailsData) {
  if (soldOut) return 'SoldOut';
  return availabilityText ? 'LimitedRooms' : 'Available';
}

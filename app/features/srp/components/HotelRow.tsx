/*
 * Draws one hotel of the results as a card, opens the hotel when it is pressed, and reports
 * scrolling through its pictures to analytics.
 */
import { ConsumerComps } from '@tarvilo/ui-kit';
import { SrpGalleryPressed } from '#/core/analytics/searchEvents';
import { selectLastSearchedData } from '#/state/search/selectors';
import { type HotelSearchResult } from '#/state/search/types';
import { useAppSelector, useAppStore } from '#/state/store/hooks';
import { openListedHotel } from '../openListedHotel';
import { selectCheckInText } from '../selectors';

export function HotelRow({ hotel }: { hotel: HotelSearchResult }) {
  // The press reads the last search from the store at that moment. A subscription with a selector
  // would render each row again whenever the search changes.
  const { getState } = useAppStore();
  const checkIn = useAppSelector(selectCheckInText);
  const imageDimension = useAppSelector(({ srpReducer }) => srpReducer.imageDimension);
  return (
    <ConsumerComps.HotelSearchResultCard
      data={hotel}
      formattedCheckinDate={checkIn}
      imageDimension={imageDimension}
      onPress={() => openListedHotel(hotel, selectLastSearchedData(getState()))}
      runOnGalleryScroll={() =>
        SrpGalleryPressed({
          action: 'Gallery Images Viewed',
          label: `${hotel.city}|${hotel.id}`,
        })
      }
    />
  );
}

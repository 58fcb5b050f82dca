import { ConsumerComps } from '@tarvilo/ui-kit';
import { SrpGalleryPressed } from '#/core/analytics/searchEvents';
import { type HotelSearchResult } from '#/state/search/types';
import { useAppSelector } from '#/state/store/storeRef';
import { openHotel } from '../openHotel';
import { selectCheckInText } from '../selectors';

export function HotelRow({ hotel }: { hotel: HotelSearchResult }) {
  const checkIn = useAppSelector(selectCheckInText);
  const imageDimension = useAppSelector(({ srpReducer }) => srpReducer.imageDimension);
  return (
    <ConsumerComps.HotelSearchResultCard
      data={hotel}
      formattedCheckinDate={checkIn}
      imageDimension={imageDimension}
      onPress={() => openHotel(hotel)}
      runOnGalleryScroll={() =>
        SrpGalleryPressed({
          action: 'Gallery Images Viewed',
          label: `${hotel.city}|${hotel.id}`,
        })
      }
    />
  );
}

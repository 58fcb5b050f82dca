import { DateFormat } from '@tarvilo/base';
import { ConsumerComps } from '@tarvilo/ui-kit';
import { SrpGalleryPressed } from '../../../core/analytics/searchEvents';
import { type HotelSearchResult } from '../../../core/search/types';
import { useAppSelector } from '../../../core/store/storeRef';
import { formatDate } from '../../../core/utils/dates';
import { openHotel } from '../openHotel';

export function HotelRow({ hotel }: { hotel: HotelSearchResult }) {
  const checkIn = useAppSelector(({ searchReducer }) => searchReducer.lastSearchedData.checkIn);
  const imageDimension = useAppSelector(({ srpReducer }) => srpReducer.imageDimension);
  return (
    <ConsumerComps.HotelSearchResultCard
      data={hotel}
      formattedCheckinDate={formatDate(checkIn, DateFormat.DD_MMM)}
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

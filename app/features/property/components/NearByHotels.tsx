import { ConsumerComps, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { DP, Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';
import {
  selectIsBookable,
  selectIsFetching,
  selectIsNearByFetched,
  selectNearByHotels,
} from '#/state/property/selectors';
import { selectStay } from '#/state/property/stay';
import { useAppSelector, useAppStore } from '#/state/store/hooks';
import { openNearbyHotel } from '../openNearbyHotel';
import { NearbyHotelsLoading } from '../placeholders/NearbyHotelsLoading';
import { section } from './section';

export function NearByHotels() {
  const hotels = useAppSelector(selectNearByHotels);
  const isFetched = useAppSelector(selectIsNearByFetched);
  const isFetching = useAppSelector(selectIsFetching);
  const isBookable = useAppSelector(selectIsBookable);
  if (isFetched && hotels.length === 0) return null;

  return (
    <View style={styles.section}>
      <FText
        role="heading"
        weight={700}
        style={[section.heading, styles.heading, !isBookable && styles.instead]}
      >
        {isBookable ? CONSTANTS.OTHER_HOTELS_NEARBY : CONSTANTS.SIMILAR_HOTELS_YOU_LIKE}
      </FText>
      {isFetching && !isFetched ? <NearbyHotelsLoading /> : <HotelCards />}
    </View>
  );
}

function HotelCards() {
  const { getState } = useAppStore();
  const hotels = useAppSelector(selectNearByHotels);
  const imageDimension = useAppSelector(({ pdpReducer }) => pdpReducer.nearByImageDimension);
  const { checkIn, checkOut } = useAppSelector(selectStay, shallowEqual);
  const { displayCheckIn } = Utils.getFormattedDisplayDate(checkIn, checkOut);
  return hotels.map((hotel) => (
    <ConsumerComps.HotelSearchResultCard
      key={hotel.id}
      data={hotel}
      imageDimension={imageDimension}
      formattedCheckinDate={displayCheckIn}
      onPress={() => openNearbyHotel(hotel, getState().pdpReducer.data)}
      toggleBrandModal={() => console.log('add brand bottomsheet')}
    />
  ));
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: DP._8 },
  heading: { marginTop: DP._20, marginBottom: DP._12, marginLeft: DP._8 },
  instead: { marginTop: DP._30, marginBottom: DP._24 },
});

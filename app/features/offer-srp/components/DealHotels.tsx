/*
 * Draws the hotels of the deal that `useDeal` finds for this route. The end of the list, or a list
 * without visible hotels, asks for the next page through `loadMore`; the new hotels then come back
 * through the store. The footer shows the progress or a way to try again while pages remain.
 */
import { Button, ConsumerComps, FText } from '@tarvilo/ui-kit';
import { type ReactElement, useEffect, useEffectEvent, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { SrpGalleryPressed } from '#/core/analytics';
import { ListEnd, useTryAgain } from '#/core/components';
import { FlashList } from '#/core/components/RecyclingList';
import { DP, Strings } from '#/core/constants';
import { SCREENS } from '#/core/navigation';
import { selectStay } from '#/state/property/stay';
import { categorizeAndLimitProperties } from '#/state/search/hotelList';
import { getStayTexts } from '#/state/search/stay';
import { type HotelSearchResult } from '#/state/search/types';
import { useAppSelector } from '#/state/store/hooks';
import { openDealHotel } from '../openDealHotel';
import { useDeal } from '../useDeal';

interface DealHotelsProps {
  header: ReactElement | null;
  /**
   * Takes a page number counted from 1.
   */
  loadMore: (page: number) => void;
  changeDates: () => void;
}

/**
 * Shows the hotels of a deal, and loads them page by page. Sold-out hotels appear only after the
 * last page has loaded.
 */
export function DealHotels({ header, loadMore, changeDates }: DealHotelsProps) {
  const { hasMore, loading, propertiesList, searchParams } = useDeal();
  const tryAgain = useTryAgain(SCREENS.OFFERS_SRP);
  // While pages remain, the limit of 0 holds back the sold-out hotels. After the last of 15 hotels
  // the limit is 15, which they cannot exceed. The memo also keeps the array the same between
  // renders, which the effect below relies on.
  const hotels = useMemo(
    () => categorizeAndLimitProperties(propertiesList, hasMore ? 0 : propertiesList.length)[0],
    [propertiesList, hasMore],
  );

  const loadNext = () => {
    // The slice stores the requested number at once, so without the check of `loading` a second
    // call would ask for page 3 and cancel page 2.
    if (hasMore && !loading) loadMore(searchParams.page + 1);
  };
  // The list is empty if all hotels so far are sold out. The guest cannot scroll an empty list to
  // its end, so load the next page at once.
  const fill = useEffectEvent(() => {
    if (hotels.length === 0) loadNext();
  });
  // A failure after page 1 leaves the hotels unchanged, so this does not repeat the request in a
  // loop. The effect event reads the current `hasMore` and `loading` without making them
  // dependencies.
  useEffect(() => fill(), [hotels]);

  return (
    <FlashList
      data={hotels}
      keyExtractor={({ id }) => `property-${id}`}
      renderItem={renderHotel}
      ListHeaderComponent={header}
      ListEmptyComponent={hasMore ? null : <NoHotels changeDates={changeDates} />}
      ListFooterComponent={hasMore ? <ListEnd isLoading={loading} tryAgain={tryAgain} /> : null}
      onEndReached={loadNext}
      onEndReachedThreshold={1}
      showsVerticalScrollIndicator={false}
      bounces={false}
    />
  );
}

const renderHotel = ({ item }: { item: HotelSearchResult }) => <DealHotel hotel={item} />;

function DealHotel({ hotel }: { hotel: HotelSearchResult }) {
  // `shallowEqual` compares the fields, so a new object with the same stay draws no card again.
  const { checkIn } = getStayTexts(useAppSelector(selectStay, shallowEqual));
  const trackGallery = () =>
    SrpGalleryPressed({ action: 'Gallery Images Viewed', label: `${hotel.city}|${hotel.id}` });
  return (
    <View style={styles.hotel}>
      <ConsumerComps.HotelSearchResultCard
        data={hotel}
        formattedCheckinDate={checkIn}
        onPress={() => openDealHotel(hotel)}
        runOnGalleryScroll={trackGallery}
      />
    </View>
  );
}

const NoHotels = ({ changeDates }: Pick<DealHotelsProps, 'changeDates'>) => (
  <View style={styles.noHotels}>
    <FText style={styles.text}>{Strings.OFFER.NO_HOTELS}</FText>
    <Button textFont="medium" onPress={changeDates} style={styles.button}>
      {Strings.NO_PROPERTIES.CHANGE_DATES}
    </Button>
  </View>
);

const styles = StyleSheet.create({
  hotel: { marginHorizontal: DP._8 },
  noHotels: { alignItems: 'center', gap: DP._16, padding: DP._24 },
  text: { fontSize: DP._16, textAlign: 'center' },
  button: { paddingHorizontal: DP._32 },
});

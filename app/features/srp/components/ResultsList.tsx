import { FText } from '@tarvilo/ui-kit';
import { memo, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FlashList } from '#/core/components/RecyclingList';
import { DP, Strings, Utils } from '#/core/constants';
import { categorizeAndLimitProperties } from '#/state/search/hotelList';
import { useAppDispatch } from '#/state/store/hooks';
import { getKind, type ResultRow } from '../resultRows';
import { isMoreNearby } from '../selectors';
import { fetchSRPData, type SrpState } from '../slice';
import { HotelRow } from './HotelRow';
import { ListFooter } from './ListFooter';
import { ListHeader } from './ListHeader';
import { SoldOutBanner } from './SoldOutBanner';
import { useDrawnResults } from './useDrawnResults';

/** Number of sold-out hotels that are shown at first, and that each press on the banner adds. */
const SOLD_OUT_STEP = 3;

/**
 * The hotels of the search, then nearby ones. The page unmounts this list while a new search loads,
 * so each list starts at its top.
 */
export function ResultsList({ title }: { title: string }) {
  return <Hotels title={title} srp={useDrawnResults()} />;
}

interface HotelsProps {
  title: string;
  srp: SrpState;
}

const Hotels = memo(function Hotels({ title, srp }: HotelsProps) {
  const dispatch = useAppDispatch();
  const [soldOutLimit, setSoldOutLimit] = useState(SOLD_OUT_STEP);

  const { properties, nearbyProperties } = srp;
  const isLoading = srp.isLoading || srp.isLoadingNearbyProperties;
  const totalProperties = srp.totalProperties ?? 0;
  const hasMore = totalProperties > properties.length;
  const hasMoreNearby = isMoreNearby(srp);

  const [shown, soldOut] = useMemo(
    () => categorizeAndLimitProperties(properties, soldOutLimit),
    [properties, soldOutLimit],
  );
  const hasManySoldOut = soldOut.length >= SOLD_OUT_STEP;
  const missing = Math.max(0, totalProperties - shown.length);
  const hiddenCount = hasManySoldOut ? missing : 0;

  // `useMemo` keeps this array, because the list requests the next page whenever it gets a new
  // array. After a failure, the list would repeat the request endlessly.
  const rows = useMemo(() => {
    function onPress() {
      setSoldOutLimit((limit) => limit + SOLD_OUT_STEP);
      if (hasMore) dispatch(fetchSRPData({ getNextPage: true }));
    }
    const list: ResultRow[] = [...shown];
    if (hiddenCount > 0) list.push({ kind: 'soldOutBanner', count: hiddenCount, onPress });
    if (nearbyProperties.length > 0) list.push({ kind: 'nearbyHeading', title });
    return list.concat(nearbyProperties);
  }, [dispatch, hasMore, hiddenCount, nearbyProperties, shown, title]);

  /**
   * The key needs the prefix, because a hotel can be among the results and among the nearby hotels.
   */
  function getKey(row: ResultRow, index: number) {
    if ('kind' in row) return row.kind;
    return `${index < shown.length ? 'result' : 'nearby'}-${row.id}`;
  }

  function loadMore() {
    if (isLoading || !hasMoreNearby) return;
    // `setTimeout` delays the request, so that the rows that the guest is scrolling to can render
    // first.
    setTimeout(dispatch, 0, fetchSRPData({ getNextPage: true, searchNearby: hasManySoldOut }));
  }

  function refresh() {
    if (!srp.isLoading) dispatch(fetchSRPData({ refreshData: true, showFullScreenLoader: true }));
  }

  const isMoreToCome =
    (missing > 0 && !hasManySoldOut) || (nearbyProperties.length > 0 && hasMoreNearby);

  return (
    <FlashList
      testID={Utils.tID('list-srp')}
      data={rows}
      keyExtractor={getKey}
      getItemType={getKind}
      renderItem={renderRow}
      ListHeaderComponent={<ListHeader />}
      ListFooterComponent={<ListFooter isLoading={isLoading} isMoreToCome={isMoreToCome} />}
      // The distance that phones use. With the default, browsers would render most of a new page at
      // once.
      drawDistance={250}
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      // Never show the list's own spinner, because the page shows placeholders while it loads.
      refreshing={false}
      onRefresh={refresh}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  );
});

function renderRow({ item: row }: { item: ResultRow }) {
  if (!('kind' in row)) return <HotelRow hotel={row} />;
  if (row.kind === 'soldOutBanner') return <SoldOutBanner {...row} />;
  return (
    <FText type="medium" role="heading" style={styles.heading}>
      {Strings.SRP.nearByTarvilo(row.title)}
    </FText>
  );
}

const styles = StyleSheet.create({
  list: { padding: DP._8 },
  heading: { marginVertical: DP._12, fontSize: DP._16 },
});

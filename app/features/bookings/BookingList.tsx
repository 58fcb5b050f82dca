import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomError, ListEnd, useTryAgain } from '#/core/components';
import { KeepPlace } from '#/core/components/KeepPlace';
import { PartBoundary } from '#/core/components/PartBoundary';
import { FlashList } from '#/core/components/RecyclingList';
import { Color } from '#/core/constants';
import { TABS } from '#/core/navigation/routes';
import { type PageError } from '#/state/app/slice';
import { type BookingListTab } from '#/state/booking/constants';
import {
  selectBookingListData,
  selectBookingListHasMore,
  selectBookingListIsLoading,
  selectFirstPageFailed,
  selectPages,
} from '#/state/booking/selectors';
import { callFetchBookingList } from '#/state/booking/slice';
import { type BookingDetail } from '#/state/booking/types';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { BookingTile } from './components/BookingTile';
import { PlaceHolderAnimation } from './components/PlaceHolderAnimation';
import { RenderEmptyList } from './components/RenderEmptyList';

interface BookingListProps {
  tab: BookingListTab;
  /** The error, if the first page of the selected tab could not be loaded. */
  error?: PageError;
}

export const BookingList = memo(function BookingList({ tab, error }: BookingListProps) {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(selectBookingListData)[tab];
  const isLoading = useAppSelector(selectBookingListIsLoading)[tab];
  const hasMore = useAppSelector(selectBookingListHasMore)[tab];
  const hasFailed = useAppSelector(selectFirstPageFailed)[tab];
  const tryAgain = useTryAgain(TABS.TRIPS);
  const isNew = useAppSelector(selectPages)[tab] === 0;

  const [isPulled, setIsPulled] = useState(false);
  if (isPulled && !isLoading) setIsPulled(false);

  const load = (refresh: boolean) => callFetchBookingList({ tab, refresh });

  if (rows.length === 0) {
    if (error) return <CustomError error={error} />;
    if (isLoading || isNew || hasFailed) return <PlaceHolderAnimation />;
  }

  function loadMore() {
    if (hasMore && !isLoading) dispatch(load(false));
  }

  return (
    <KeepPlace>
      <FlashList
        data={rows}
        keyExtractor={(_, index) => String(index)}
        renderItem={renderRow}
        ListEmptyComponent={<RenderEmptyList tab={tab} />}
        ListFooterComponent={
          hasMore || isLoading ? <ListEnd isLoading={isLoading} tryAgain={tryAgain} /> : null
        }
        onEndReached={loadMore}
        onEndReachedThreshold={0.2}
        refreshing={isPulled}
        onRefresh={() => {
          dispatch(load(true));
          setIsPulled(true);
        }}
        style={styles.list}
        contentContainerStyle={rows.length === 0 ? styles.empty : undefined}
      />
    </KeepPlace>
  );
});

const renderRow = ({ item, index }: { item: BookingDetail; index: number }) => (
  <PartBoundary of={item}>
    <BookingTile data={item} index={index} />
  </PartBoundary>
);

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Color.WHITE },
  empty: { flexGrow: 1, justifyContent: 'center' },
});

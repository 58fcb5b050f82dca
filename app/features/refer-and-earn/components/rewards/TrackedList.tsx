/*
 * Shows one tracked list of the store inside a sheet and keeps it in step with the sheet's life.
 * Mounting requests the first page, reaching the end of the rows requests the next one, and
 * unmounting clears the list again. The loader stands in until there are rows. If the first page
 * fails, the store's error flag closes the sheet after a short delay, while a later failure leaves
 * the rows in place and offers another try in the footer.
 */
import { FText } from '@tarvilo/ui-kit';
import {
  type ReactElement,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
} from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ListEnd, PartBoundary, useTryAgain } from '#/core/components';
import { DP } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { forgetTracked, getTrackedPage } from '../../slice';
import { type ReferralLevel, type Tracked } from '../../types';

const CLOSE_AFTER_ERROR_MS = 500;

interface TrackedListProps<List extends keyof Tracked> {
  list: List;
  /**
   * Matters only for friends, because the saga requests rewards without a level.
   */
  levelId?: ReferralLevel['levelId'];
  title: string;
  /** Closes the sheet around the list. */
  close: () => void;
  renderRow: (row: Tracked[List]) => ReactElement;
  /** Shown until the first page has loaded. */
  loader: ReactElement;
  /** Space below the last row. */
  spaceBelow: number;
  maxHeight: number;
}

/** The content of a sheet that lists friends or rewards page by page. */
export function TrackedList<List extends keyof Tracked>({
  list,
  levelId,
  title,
  renderRow,
  loader,
  spaceBelow,
  maxHeight,
  ...sheet
}: TrackedListProps<List>) {
  const dispatch = useAppDispatch();
  // The store keeps one set of rows for each list, not for each level, so two levels of friends
  // share this place.
  const { rows, totalCount, isLoading, error } = useAppSelector(
    ({ referAndEarnReducer }) => referAndEarnReducer.tracked[list],
  );
  // The saga notes a later page that failed with this same action type as its route.
  const tryAgain = useTryAgain(getTrackedPage.type);
  // An effect event calls the latest close without being a dependency, so a new function from the
  // parent does not restart the timer below.
  const close = useEffectEvent(sheet.close);

  // This is a layout effect, because with `useEffect` the first render would show an empty list.
  useLayoutEffect(() => {
    // The reducer sets isLoading at once, so the loader is drawn before anything is painted.
    dispatch(getTrackedPage({ list, levelId, isRefresh: true }));
    return () => {
      // This must run before another level is requested, because addTrackedPage appends even the
      // first page to the rows it finds. It also makes the saga drop a page that is still on its
      // way.
      dispatch(forgetTracked(list));
    };
  }, [dispatch, list, levelId]);

  useEffect(() => {
    // Only a failed first page sets this flag. Clearing the timer keeps close from being called
    // after the sheet has gone.
    if (!error) return;
    const timer = setTimeout(() => close(), CLOSE_AFTER_ERROR_MS);
    return () => clearTimeout(timer);
  }, [error]);

  // Both conditions are needed: while a later page loads, isLoading is true as well, but the rows
  // must stay on the screen.
  if (isLoading && rows.length === 0) return <Clipped maxHeight={maxHeight}>{loader}</Clipped>;
  return (
    <View style={styles.sheet}>
      <FText role="heading" weight={700} style={styles.title}>
        {title}
      </FText>
      <FlatList
        data={rows}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <PartBoundary of={item}>{renderRow(item)}</PartBoundary>}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={
          rows.length < totalCount ? (
            <ListEnd isLoading={isLoading} tryAgain={tryAgain} />
          ) : (
            <View style={{ height: spaceBelow }} />
          )
        }
        bounces={false}
        showsVerticalScrollIndicator={false}
        onEndReached={() => dispatch(getTrackedPage({ list, levelId, isRefresh: false }))}
        onEndReachedThreshold={0.2}
        style={{ maxHeight }}
      />
    </View>
  );
}

/**
 * Cuts off a loader that is taller than the sheet may be, since a plain View does not limit what
 * its children draw.
 */
function Clipped({ maxHeight, children }: { maxHeight: number; children: ReactNode }) {
  return <View style={[styles.sheet, { maxHeight, overflow: 'hidden' }]}>{children}</View>;
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  sheet: { gap: DP._16, paddingHorizontal: DP._16 },
  title: { fontSize: DP._14 },
  gap: { height: DP._10 },
});

import { FText } from '@tarvilo/ui-kit';
import {
  type ReactElement,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
} from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ListEnd, PartBoundary } from '#/core/components';
import { DP } from '#/core/constants';

/** In milliseconds. The message of what went wrong comes first. */
const CLOSING = 500;

interface TrackedListProps<Row> {
  title: string;
  rows: Row[];
  totalCount: number;
  isLoading: boolean;
  /** There is nothing to show. */
  hasFailed: boolean;
  /** Given when the next page has failed. */
  tryAgain?: () => void;
  /** Asks for the next page, or starts again with the first. */
  load: (isRefresh: boolean) => void;
  reset: () => void;
  /** Closes the sheet around the list. */
  close: () => void;
  renderRow: (row: Row) => ReactElement;
  /** Stands in the place of the list until its first page has come. */
  loader: ReactElement;
  /** Free space below the last row. */
  spaceBelow: number;
  maxHeight: number;
}

/** The body of a sheet that lists what the guest has achieved, page by page. */
export function TrackedList<Row>({
  title,
  rows,
  totalCount,
  isLoading,
  hasFailed,
  tryAgain,
  renderRow,
  loader,
  spaceBelow,
  maxHeight,
  ...actions
}: TrackedListProps<Row>) {
  const load = useEffectEvent(actions.load);
  const reset = useEffectEvent(actions.reset);
  const close = useEffectEvent(actions.close);

  // Before the first drawing, which would show an empty list.
  useLayoutEffect(() => {
    load(true);
    return () => reset();
  }, []);

  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(() => close(), CLOSING);
    return () => clearTimeout(timer);
  }, [hasFailed]);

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
        onEndReached={() => actions.load(false)}
        onEndReachedThreshold={0.2}
        style={{ maxHeight }}
      />
    </View>
  );
}

function Clipped({ maxHeight, children }: { maxHeight: number; children: ReactNode }) {
  return <View style={[styles.sheet, { maxHeight, overflow: 'hidden' }]}>{children}</View>;
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  sheet: { gap: DP._16, paddingHorizontal: DP._16 },
  title: { fontSize: DP._14 },
  gap: { height: DP._10 },
});

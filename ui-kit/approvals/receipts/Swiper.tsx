import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Color } from '../../theme/color';
import { DP } from '../../theme/dp';
import { useScrolledPage } from '../parts/pages';
import { type ExpenseDetail } from '../types';
import { ImageZoomViewer } from './ImageZoomViewer';

const size = DP.match_width;

interface SwiperProps {
  itemData: ExpenseDetail;
  /** Index of the receipt to start with. */
  count: number;
  /**
   * Called with the index of each receipt that comes into view. The component keeps the first
   * function and ignores functions that are passed later.
   */
  updateView: (index: number) => void;
}

/**
 * Shows the receipts of an expense, one per page. A caption at the bottom describes the expense.
 * The view fills its parent.
 */
export function Swiper({ itemData, count, updateView }: SwiperProps) {
  const { name, notes, expenseDate, amount } = itemData;
  const receipts = itemData.receipts ?? [];
  const [captionHeight, setCaptionHeight] = useState(0);
  return (
    <View style={styles.viewer}>
      {receipts.length > 0 ? (
        <Pages
          receipts={receipts}
          below={name ? captionHeight : 0}
          count={count}
          updateView={updateView}
        />
      ) : null}
      {name ? (
        <View
          onLayout={({ nativeEvent }) => setCaptionHeight(nativeEvent.layout.height)}
          style={styles.caption}
        >
          <View style={styles.texts}>
            <CardText type="medium" size={16} color={Color.WHITE}>
              {name}
            </CardText>
            <CardText color={Color.WHITE}>{notes}</CardText>
            <CardText color={Color.WHITE}>{expenseDate}</CardText>
          </View>
          <CardText type="medium" size={20} color={Color.WHITE}>
            {amount}
          </CardText>
        </View>
      ) : null}
    </View>
  );
}

interface PagesProps extends Omit<SwiperProps, 'itemData'> {
  receipts: string[];
  /** Height of the caption. The pictures leave this space free at the bottom. */
  below: number;
}

/**
 * The list chooses its first page when React mounts it. `Swiper` therefore waits for the receipts,
 * which may arrive later than the rest of the expense.
 */
function Pages({ receipts, below, count, updateView }: PagesProps) {
  const [first] = useState(() =>
    Math.max(0, Math.min(Math.trunc(count) || 0, receipts.length - 1)),
  );
  // The viewer may be smaller than the window, so measure its height.
  const [height, setHeight] = useState(0);
  const [report] = useState(() => updateView);
  const onScroll = useScrolledPage({ size }, report, first);
  useEffect(() => report(first), [report, first]);

  return (
    <FlatList
      testID="receipts"
      horizontal
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      scrollEventThrottle={16}
      onScroll={onScroll}
      initialScrollIndex={first}
      getItemLayout={(_, index) => ({ length: size, offset: size * index, index })}
      data={receipts}
      keyExtractor={(address, index) => `${address} ${index}`}
      renderItem={({ item }) => (
        <View style={[styles.page, { height, paddingBottom: below }]}>
          {item ? <ImageZoomViewer item={item} /> : null}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1 },
  page: {
    width: size,
    overflow: 'hidden',
    backgroundColor: Color.DARK,
  },
  caption: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    gap: 16,
    padding: 16,
    backgroundColor: 'rgba(52, 52, 52, 0.8)',
    // With "none", a swipe over the caption reaches the list behind it and turns the page.
    pointerEvents: 'none',
  },
  texts: { flex: 1, gap: 4 },
});

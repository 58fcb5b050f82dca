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
  /** Place of the receipt to begin with. */
  count: number;
  /** Told which receipt is in view, from the first one on. Later changes of it have no effect. */
  updateView: (index: number) => void;
}

/** The receipts of an expense, one to a page, with what was paid for. It fills its place. */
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
  /** Room that the pictures leave free. */
  below: number;
}

/** Begins with the receipts, which may come later than what was paid for. */
function Pages({ receipts, below, count, updateView }: PagesProps) {
  const [first] = useState(() =>
    Math.max(0, Math.min(Math.trunc(count) || 0, receipts.length - 1)),
  );
  // The viewer may be lower than the window.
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
    // A swipe over it turns the page, too.
    pointerEvents: 'none',
  },
  texts: { flex: 1, gap: 4 },
});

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
  const [first] = useState(() => Math.max(0, Math.min(Math.trunc(count), receipts.length - 1)));
  // The pictures are as large as the window, which the viewer may not be.
  const [height, setHeight] = useState(0);
  const [report] = useState(() => updateView);
  const onScroll = useScrolledPage({ size }, report, first);

  const isEmpty = receipts.length === 0;
  useEffect(() => {
    if (!isEmpty) report(first);
  }, [isEmpty, report, first]);

  return (
    <View style={styles.viewer}>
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
          <View style={[styles.page, { height }]}>
            <ImageZoomViewer item={item} />
          </View>
        )}
      />
      {name ? (
        <View style={styles.caption}>
          <View style={styles.texts}>
            <CardText type="medium" size={16} color={Color.WHITE}>
              {name}
            </CardText>
            <CardText color={Color.WHITE}>{notes}</CardText>
            <CardText color={Color.WHITE}>{expenseDate}</CardText>
          </View>
          <CardText type="medium" size={20} color={Color.WHITE} style={styles.amount}>
            {amount}
          </CardText>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1 },
  page: {
    width: size,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Color.DARK,
  },
  caption: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    padding: 16,
    backgroundColor: 'rgba(52, 52, 52, 0.8)',
  },
  texts: { flex: 7, gap: 4 },
  amount: { flex: 3, textAlign: 'right' },
});

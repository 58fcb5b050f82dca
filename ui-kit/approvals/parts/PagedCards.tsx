import { useState, type ReactNode } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type ListRenderItem,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { SheetList } from '../../corporate/sheetLists';
import { TitleRow } from '../../corporate/TitleRow';
import { Specs } from '../../text/fonts';
import { Color } from '../../theme/color';
import { DP } from '../../theme/dp';
import { entriesOf } from '../../utils/records';
import { useScrolledPage } from './pages';

const INSET = 16;
const GAP = 4;

/** Width of a card: the width of the window without the space at both sides. */
export const cardWidth = DP.match_width - 2 * INSET;

interface PagedCardsProps<Item> {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  counterColor?: string;
  data?: Item[] | null;
  keyOf: (item: Item) => string;
  /** Renders one card. The card must have the width `cardWidth`. */
  renderItem: ListRenderItem<Item>;
  /** True inside a sheet that can be dragged. */
  inSheet?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Returns the content between the title and the cards. `inView` is the entry whose card is in
   * view.
   */
  children?: (inView?: Item) => ReactNode;
}

/**
 * Shows cards side by side, one per page. The title above them contains the number of the current
 * card.
 */
export function PagedCards<Item>({
  title,
  titleStyle,
  counterColor = Color.BATTLESHIP_GREY_TWO,
  data: given,
  keyOf,
  renderItem,
  inSheet,
  style,
  children,
}: PagedCardsProps<Item>) {
  const data = entriesOf(given);
  const [scrolledTo, setScrolledTo] = useState(0);
  const onScroll = useScrolledPage({ size: cardWidth, gap: GAP, inset: INSET }, setScrolledTo);
  // The list may have become shorter since the last scroll, so `scrolledTo` may be too high.
  const page = Math.min(scrolledTo, data.length - 1);
  const List = inSheet ? SheetList : FlatList;

  return (
    <View style={style}>
      <TitleRow
        title={title}
        titleStyle={[styles.title, titleStyle]}
        end={data.length > 1 ? `${page + 1}/${data.length}` : undefined}
        endStyle={{ color: counterColor }}
        style={styles.inset}
      />
      {children?.(data[page])}
      <List
        horizontal
        pagingEnabled
        snapToInterval={cardWidth + GAP}
        decelerationRate="fast"
        disableIntervalMomentum
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        data={data}
        keyExtractor={(item, index) => `${keyOf(item)} ${index}`}
        renderItem={renderItem}
        style={styles.list}
        contentContainerStyle={[styles.cards, inSheet && styles.below]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...Specs.regular, fontSize: 12 },
  inset: { paddingHorizontal: INSET },
  // When browsers snap to a card, they ignore the padding of the content. `scrollPaddingLeft`
  // repeats this padding for them.
  list: { flexGrow: 0, scrollPaddingLeft: INSET } as ViewStyle,
  cards: { gap: GAP, paddingTop: 8, paddingHorizontal: INSET, paddingBottom: 16 },
  below: { paddingTop: 0 },
});

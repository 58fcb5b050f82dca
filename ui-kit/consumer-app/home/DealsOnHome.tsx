import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { AppSourceAndTag } from '../../enums/published';
import { Strings } from '../../strings/consumer';
import { Color } from '../../theme/color';
import { entriesOf, wordsOf } from '../../utils';
import { DealRow, type DealCard } from './DealRow';
import { SectionHeading, SectionLink } from './SectionHeading';
import { SubscribeBox } from './SubscribeBox';

interface DealsOnHomeProps {
  data: DealCard[];
  title?: string;
  /**
   * "offer" shows all deals in a grid. Any other value shows them in a row that scrolls sideways,
   * with a link to the full list.
   */
  source?: string;
  /** With "heroDeals" each deal is as wide as the page. */
  tag?: string;
  /** True if the guest already gets the deals by e-mail. */
  subscribed?: boolean;
  handleDealPress: (deal: DealCard) => void;
  onViewAllClick?: () => void;
  handleSubscribeDeals?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export function DealsOnHome({
  data,
  title,
  source = AppSourceAndTag.HOME,
  tag,
  subscribed,
  handleDealPress,
  onViewAllClick,
  handleSubscribeDeals,
  containerStyle,
}: DealsOnHomeProps) {
  const deals = entriesOf(data).filter(({ img, url }) => wordsOf(img) || wordsOf(url));
  const isOffer = source === AppSourceAndTag.OFFER;
  const isHero = tag === AppSourceAndTag.HERO_DEALS;

  const renderDeal = (deal: DealCard, index: number) => (
    <DealRow
      key={index}
      data={deal}
      source={source}
      tag={tag}
      index={index}
      navigate={handleDealPress}
    />
  );

  /** Renders rows of two deals. If the number of deals is odd, the last deal is left out. */
  const renderItems = () =>
    Array.from({ length: Math.floor(deals.length / 2) }, (_, row) => (
      <View key={row} style={styles.row}>
        {deals.slice(2 * row, 2 * row + 2).map(renderDeal)}
      </View>
    ));

  return (
    <View style={[styles.section, containerStyle]}>
      <SectionHeading title={title} testID="label-heading-deals">
        {isOffer ? null : (
          <SectionLink
            text={Strings.view_all}
            section={title}
            name="view-all"
            gap={10}
            hitSlop={10}
            onPress={() => onViewAllClick?.()}
          />
        )}
      </SectionHeading>
      {isOffer && !isHero ? (
        <View style={styles.grid}>{renderItems()}</View>
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          bounces={false}
          style={styles.strip}
          contentContainerStyle={styles.deals}
        >
          {deals.map(renderDeal)}
        </ScrollView>
      )}
      {isOffer && !isHero && !subscribed ? (
        <SubscribeBox onPress={() => handleSubscribeDeals?.()} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { backgroundColor: Color.WHITE },
  grid: { marginTop: 10, marginLeft: 16 },
  row: { flexDirection: 'row' },
  // The padding leaves room for the browser's focus ring. Otherwise the scroll view would cut the
  // ring off.
  strip: { marginTop: 6, marginBottom: -4 },
  deals: { paddingHorizontal: 16, paddingVertical: 4 },
});

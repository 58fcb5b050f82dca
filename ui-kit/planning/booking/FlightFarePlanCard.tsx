/*
 * Draws one fare of a flight as an option with a title, a price and a footer that has one row for
 * each condition of the fare. The caller owns the selection: `isSelected` comes in as a prop, and
 * a press only calls `onPress`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { type PressHandler } from '../../button/types';
import { CardText } from '../../corporate/CardText';
import { OutOfPolicyTag } from '../../corporate/OutOfPolicyTag';
import { type Flags, type Texts } from '../../itinerary/types';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { OptionRow } from '../parts/OptionRow';

/** One of the conditions of a fare. */
type FarePlanDetail = Texts<'title' | 'value' | 'textColor'>;

interface FlightFarePlanCardProps
  extends
    Texts<'planTitle' | 'planPrice'>,
    Flags<'isSelected' | 'isOutOfPolicy' | 'isCorporateCodeFare'> {
  planDetails?: FarePlanDetail[] | null;
  onPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  /**
   * Used only in the test id. An index of 0 is kept, and a missing index leaves an id that ends
   * with the hyphen.
   */
  index?: number;
}

export function FlightFarePlanCard({
  planTitle,
  planPrice,
  isSelected,
  isOutOfPolicy,
  planDetails,
  onPress,
  style,
  isCorporateCodeFare,
  index,
}: FlightFarePlanCardProps) {
  // The order of the styles matters, because later ones win: the caller's `style` can replace the
  // background of a corporate fare. The conditions have no id, so their place in the list serves
  // as the key.
  return (
    <OptionRow
      testID={`flightFarePlanCard-${index ?? ''}`}
      isSelected={isSelected}
      markAt="top"
      onPress={onPress}
      style={[styles.card, isCorporateCodeFare && styles.corporateFare, style]}
      footer={entriesOf(planDetails).map(({ title, value, textColor }, place) => (
        <View key={place} style={styles.term}>
          <CardText color={Color.GREY_PURPLE} numberOfLines={1} style={styles.half}>
            {title}
          </CardText>
          <CardText color={textColor ?? undefined} style={[styles.half, styles.value]}>
            {value}
          </CardText>
        </View>
      ))}
    >
      <CardText size={14} numberOfLines={1}>
        {planTitle}
      </CardText>
      <View style={styles.price}>
        <CardText type="medium" size={16}>
          {planPrice}
        </CardText>
        {planPrice ? <CardText color={Color.FORD_GRAY}>{Strings.perAdult}</CardText> : null}
        {isOutOfPolicy ? <OutOfPolicyTag style={styles.policy} /> : null}
      </View>
    </OptionRow>
  );
}

/**
 * The title and the value of a condition each take half of the row, so the values line up at the
 * right edge. `rowGap` takes effect only when the price row wraps.
 */
const styles = StyleSheet.create({
  card: { padding: 16, gap: 8 },
  corporateFare: { backgroundColor: Color.BLUE_1 },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 4 },
  policy: { alignSelf: 'center', marginLeft: 8 },
  term: { flexDirection: 'row' },
  half: { flex: 1 },
  value: { textAlign: 'right' },
});

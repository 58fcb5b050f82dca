/*
 * Shows one bus search result as a pressable card: operator and bus type on top, then the journey
 * with its duration and seats on the left, and the policy tag with the price on the right. The
 * card keeps no state. Everything it shows comes from `item`, and a press hands the same object
 * back to the caller.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { CardText } from '../../corporate/CardText';
import { Dot } from '../../corporate/Dot';
import { OutOfPolicyTag } from '../../corporate/OutOfPolicyTag';
import { Pill } from '../../corporate/Pill';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { JourneyTimes } from '../parts/JourneyTimes';
import { type BusOption } from '../types';

interface BusSearchResultCardProps {
  item: BusOption;
  /**
   * Optional. Without it the card still renders as a button, but a press does nothing.
   */
  onCardPress?(item: BusOption): void;
  style?: StyleProp<ViewStyle>;
  /**
   * Used only to build the `testID`. If it is missing, the id ends with the bare hyphen, while
   * index 0 still gives "BusSearchResultCard-0".
   */
  index?: number;
}

/**
 * `memo` compares the props shallowly, so the card renders again only if one of them changes
 * identity. An `item` that is changed in place keeps the old picture, and an inline `style` object
 * defeats the comparison.
 */
export const BusSearchResultCard = memo(function BusSearchResultCard({
  item,
  onCardPress,
  style,
  index,
}: BusSearchResultCardProps) {
  // The next day wins if both flags are set. With neither flag, `day` is undefined and no pill is
  // rendered.
  const day = item.isNextDay ? Strings.nextDay : item.isPrevDay ? Strings.prevDay : undefined;
  // Decides only the colour of the seat text: 6 seats give grey, 5 give red. Text that does not
  // start with a number parses to NaN, which is not greater than 5, so it is red too.
  const hasEnoughSeats = Number.parseInt(String(item.seatsLeft), 10) > 5;
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      testID={`BusSearchResultCard-${index ?? ''}`}
      onPress={() => onCardPress?.(item)}
      style={style}
    >
      <CardText size={14} numberOfLines={1}>
        {item.busOperator}
      </CardText>
      <CardText color={Color.GREY_PURPLE} numberOfLines={1}>
        {item.busType}
      </CardText>
      <View style={styles.body}>
        <View style={styles.journey}>
          <JourneyTimes option={item} size={16}>
            {day ? <Pill text={day} fill={Color.WHITE_SMOKE} style={styles.day} /> : null}
          </JourneyTimes>
          <View style={styles.line}>
            <CardText color={Color.GREY_PURPLE}>{item.duration}</CardText>
            {item.seatsLeft == null ? null : (
              <>
                {item.duration ? <Dot color={Color.GREY_7} /> : null}
                <CardText color={hasEnoughSeats ? Color.GREY_PURPLE : Color.PASTEL_RED}>
                  {Strings.seatsLeft(item.seatsLeft)}
                </CardText>
              </>
            )}
          </View>
        </View>
        <View style={styles.price}>
          {item.isOutOfPolicy ? <OutOfPolicyTag style={styles.policy} /> : null}
          {item.price ? (
            <View style={styles.from}>
              <CardText color={Color.GREY_PURPLE}>{Strings.from}</CardText>
              <CardText type="medium" size={16}>
                {item.price}
              </CardText>
            </View>
          ) : null}
        </View>
      </View>
    </FTouchableOpacity>
  );
});

/**
 * `journey` takes the width that `price` leaves free, and `body` aligns both columns at their
 * bottom edge.
 */
const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, marginTop: 8 },
  journey: { flex: 1, gap: 4 },
  day: { alignSelf: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  price: { alignItems: 'flex-end', gap: 4 },
  policy: { alignSelf: 'flex-end' },
  from: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
});

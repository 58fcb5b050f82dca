/*
 * Draws one rate of a hotel as a radio option with tags, a title, a link to the details and a
 * price per night. The card and the link inside it have separate handlers, `onPress` and
 * `onViewDetails`. The caller owns the selection and also decides whether a separator follows,
 * which is drawn after the option and not inside it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { cardRole } from '../../corporate/cardRole';
import { CardText } from '../../corporate/CardText';
import { OutOfPolicyTag } from '../../corporate/OutOfPolicyTag';
import { InsetSeparator } from '../../itinerary/parts/InsetSeparator';
import { type Flags, type Texts } from '../../itinerary/types';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { OptionRow } from '../parts/OptionRow';
import { FreeCancellationTag } from './FreeCancellationTag';

interface HotelFarePlanCardProps
  extends
    Texts<'planTitle' | 'planPrice'>,
    Flags<'isSelected' | 'isOutOfPolicy' | 'isFreeCancellation' | 'gstIncluded'> {
  onPress?: PressHandler;
  /**
   * The link is drawn whether or not this handler is passed.
   */
  onViewDetails?: PressHandler;
  style?: StyleProp<ViewStyle>;
  index?: number;
  separatorShow?: boolean;
}

export function HotelFarePlanCard({
  planTitle,
  planPrice,
  isSelected,
  isOutOfPolicy,
  isFreeCancellation,
  gstIncluded,
  onPress,
  onViewDetails,
  style,
  index,
  separatorShow,
}: HotelFarePlanCardProps) {
  // A missing flag counts as false, so the price is then labelled as excluding GST. The text
  // appears only together with a price.
  const taxes = gstIncluded ? Strings.inclGst : Strings.exGstWithBracket;
  // The props of `cardRole` are spread first, so the explicit props after them win if names
  // coincide. The row of tags is left out if both flags are false, because its bottom margin would
  // still push the title down by 4.
  return (
    <>
      <OptionRow
        {...cardRole(true, 'radio')}
        testID={`hotelFarePlanCard-${index ?? ''}`}
        isSelected={isSelected}
        markAt="top"
        onPress={onPress}
        style={[styles.card, style]}
      >
        {isFreeCancellation || isOutOfPolicy ? (
          <View style={styles.tags}>
            {isFreeCancellation ? <FreeCancellationTag /> : null}
            {isOutOfPolicy ? <OutOfPolicyTag /> : null}
          </View>
        ) : null}
        <CardText size={14} numberOfLines={2}>
          {planTitle}
        </CardText>
        <FTouchableOpacity
          accessibilityRole="button"
          hitSlop={4}
          onPress={onViewDetails}
          style={styles.link}
        >
          <CardText color={Color.DODGER_BLUE}>{Strings.viewdetails}</CardText>
        </FTouchableOpacity>
        {planPrice ? (
          <View style={styles.price}>
            <CardText type="medium" size={16}>
              {planPrice}
            </CardText>
            <CardText color={Color.FORD_GRAY}>{`${Strings.perNight} ${taxes}`}</CardText>
          </View>
        ) : null}
      </OptionRow>
      {separatorShow ? <InsetSeparator /> : null}
    </>
  );
}

/**
 * `flex-start` keeps the link as narrow as its text, so it does not cover the full width of the
 * card. `baseline` lines up the large price with the smaller note beside it.
 */
const styles = StyleSheet.create({
  card: { padding: 16 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 4 },
  link: { alignSelf: 'flex-start' },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 4 },
});

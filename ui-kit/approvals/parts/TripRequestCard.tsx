import { type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { cardFrame } from '../../corporate/cardFrame';
import { cardRole } from '../../corporate/cardRole';
import { CardText } from '../../corporate/CardText';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { getSubTripIcon } from '../../utils/subTripIcon';
import { joinWords } from '../../utils/words';
import { type TripSummary } from '../types';

/** The card shows this number of legs as icons. It only counts the other legs. */
const SHOWN_LEGS = 3;

interface TripRequestCardProps {
  item: TripSummary;
  /** Opens the trip. The card calls this handler wherever the user presses it. */
  onPress: () => void;
  testID: string;
  /** Content at the end of the first row. */
  marker?: ReactNode;
  /** True to draw a round background behind each icon. */
  badges?: boolean;
  /** Colour of the text that counts the legs without an icon. */
  countColor?: string;
  requestedBy?: string | null;
  /** Content at the end of the travellers' row. */
  bell?: ReactNode;
  /**
   * Labels at the bottom of the card, below a separator. They are not buttons: a press on a label
   * opens the trip.
   */
  footer?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The card that all lists of trips use. */
export function TripRequestCard({
  item,
  onPress,
  testID,
  marker,
  badges,
  countColor,
  requestedBy,
  bell,
  footer,
  style,
}: TripRequestCardProps) {
  const { title, tripStartDate, tripEndDate } = item;
  const legs = entriesOf(item.subTripsIcon);
  const hiddenLegs = legs.length - SHOWN_LEGS;
  const [firstTraveller, ...otherTravellers] = entriesOf(item.travellers);

  return (
    <FTouchableOpacity
      {...cardRole(Boolean(bell))}
      testID={testID}
      onPress={onPress}
      style={[cardFrame, styles.card, style]}
    >
      <View style={styles.ends}>
        <View style={styles.legs}>
          {legs.slice(0, SHOWN_LEGS).map(({ key }, index) => (
            <View key={index} style={[styles.leg, badges && styles.badge]}>
              {getSubTripIcon(key)}
            </View>
          ))}
          {hiddenLegs > 0 ? (
            <CardText weight={500} color={countColor}>{`+${hiddenLegs}`}</CardText>
          ) : null}
        </View>
        {/* This view centres a `Pill`, which aligns itself with the top of its parent. */}
        <View style={styles.marker}>{marker}</View>
      </View>
      {requestedBy ? (
        <CardText numberOfLines={1} color={Color.GREYISH_PURPLE}>
          {Strings.requestBy}
          <CardText type="medium">{requestedBy}</CardText>
        </CardText>
      ) : null}
      <CardText type="medium" size={14} numberOfLines={1}>
        {title}
      </CardText>
      <CardText>{joinWords([tripStartDate, tripEndDate])}</CardText>
      <View style={styles.ends}>
        <View style={styles.travellers}>
          <CardText color={Color.GREYISH_PURPLE}>
            {`${Strings.travelers} ${firstTraveller === undefined ? Strings.none : ''}`}
          </CardText>
          <View style={styles.names}>
            <CardText numberOfLines={1} style={styles.name}>
              {firstTraveller}
            </CardText>
            {otherTravellers.length > 0 ? (
              <CardText style={styles.others}>{` +${otherTravellers.length}`}</CardText>
            ) : null}
          </View>
        </View>
        {bell}
      </View>
      {footer ? (
        <>
          <Separator style={styles.rule} />
          {footer}
        </>
      ) : null}
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 8 },
  ends: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  marker: { flexShrink: 1 },
  legs: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  leg: { minWidth: 24, minHeight: 24, alignItems: 'center', justifyContent: 'center' },
  badge: { width: 32, height: 32, borderRadius: 16, backgroundColor: Color.VERY_LIGHT_BLUE },
  travellers: { flex: 1, flexDirection: 'row' },
  names: { flexShrink: 1, maxWidth: '60%', flexDirection: 'row' },
  name: { flexShrink: 1 },
  others: { flexShrink: 0 },
  rule: { backgroundColor: Color.SILVER },
});

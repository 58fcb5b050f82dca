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

/** Number of legs that have an icon; the others are only counted. */
const SHOWN_LEGS = 3;

interface TripRequestCardProps {
  item: TripSummary;
  /** Opens the trip. Called wherever the card is pressed. */
  onPress: () => void;
  testID: string;
  /** Content at the end of the first row. */
  marker?: ReactNode;
  /** A round badge behind each icon. */
  badges?: boolean;
  /** Colour of the number of legs that have no icon. */
  countColor?: string;
  requestedBy?: string | null;
  /** Content at the end of the travellers' row. */
  bell?: ReactNode;
  /** Labels below a line. They are no controls: a press on them opens the trip, too. */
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
        {/* A `Pill` aligns itself with the top of its parent, so centre it with this view. */}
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

/*
 * Shows a trip in a list through `TripRequestCard` and reports a press with the trip's id only.
 * Two flags of the trip decide what is added: `isProcessing` puts an icon and a text in the
 * marker, and `actionsDisabled` removes the label for the details.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Reschedule } from '../../icons/arrows';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { TripRequestCard } from '../parts/TripRequestCard';
import { type OnTripPress, type TripSummary } from '../types';

interface TripListingCardProps {
  item: TripSummary;
  onCardPress: OnTripPress;
  style?: StyleProp<ViewStyle>;
  /** Index of the card in its list. The test id contains the index. */
  index?: number;
}

export function TripListingCard({ item, onCardPress, style, index }: TripListingCardProps) {
  const { masterTripId, isProcessing, actionsDisabled } = item;
  // The flags are independent, so a trip can show the processing marker and the label together.
  // `actionsDisabled` removes only the label: the card still calls `onCardPress`. A flag that is
  // null or missing counts as false.
  return (
    <TripRequestCard
      item={item}
      onPress={() => onCardPress({ masterTripId })}
      testID={`tripListingCard-${index ?? ''}`}
      style={style}
      marker={
        isProcessing ? (
          <View style={styles.processing}>
            <Reschedule width={14} height={14} stroke={Color.GREY_PURPLE} />
            <CardText color={Color.GREY_PURPLE}>{Strings.processing}</CardText>
          </View>
        ) : null
      }
      footer={
        actionsDisabled ? null : (
          <CardText color={Color.DODGER_BLUE} style={styles.details}>
            {Strings.viewdetails}
          </CardText>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  processing: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  details: { alignSelf: 'flex-end' },
});

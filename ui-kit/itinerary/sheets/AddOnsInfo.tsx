/*
 * Shows which extras are part of a booking, as icon and text rows under a fixed title. The three
 * values become a list first, so the markup has one place that decides whether a row appears.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Baggage, Meal, Seat } from '../../icons/travel';
import { Strings } from '../../strings/corporate';
import { type SubTripInfoDetails } from '../types';
import { InfoSheet, InfoText } from './InfoSheet';

type AddOnsInfoProps = Pick<SubTripInfoDetails, 'mealCount' | 'seatCount' | 'baggageIncluded'>;

export const AddOnsInfo = memo(function AddOnsInfo({
  mealCount,
  seatCount,
  baggageIncluded,
}: AddOnsInfoProps) {
  // The order here is the order on screen. A count of 0, null or undefined gives no text, and a
  // row without text is skipped: 2 meals, 0 seats and included baggage give two rows.
  const rows = [
    { Icon: Meal, text: mealCount ? Strings.mealsAdded(mealCount) : undefined },
    { Icon: Seat, text: seatCount ? Strings.seatsAdded(seatCount) : undefined },
    { Icon: Baggage, text: baggageIncluded ? Strings.additionalBaggageIncl : undefined },
  ];
  return (
    <InfoSheet title={Strings.addOnIncl}>
      {rows.map(({ Icon, text }, index) =>
        text ? (
          <View key={index} style={styles.row}>
            <Icon />
            <InfoText>{text}</InfoText>
          </View>
        ) : null,
      )}
    </InfoSheet>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
});

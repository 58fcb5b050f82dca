import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { type CabVehicle } from '../types';

/** Numbered where a booking has several vehicles. */
export const vehicleTitle = (index: number, count: number) =>
  [Strings.vehicle, count > 1 && index + 1, Strings.details].filter(Boolean).join(' ');

export function VehicleLines({ vehicle }: { vehicle: CabVehicle }) {
  const { vehicleName, vehicleNumber, bookingId } = vehicle;
  const details = [vehicleNumber, bookingId && `${Strings.bookingId}: ${bookingId}`];
  return (
    <View style={styles.lines}>
      <CardText size={14} numberOfLines={1}>
        {vehicleName ?? Strings.carNa}
      </CardText>
      {details.filter(Boolean).map((line) => (
        <CardText key={line} color={Color.GREY_PURPLE} numberOfLines={1}>
          {line}
        </CardText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ lines: { gap: 2 } });

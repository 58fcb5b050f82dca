import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Pill } from '../../corporate/Pill';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { travellerLabel } from '../rules';
import { type SubTripTraveller } from '../types';
import { ListSheet, type ListSheetProps } from './ListSheet';

interface TravelersDetailsProps extends ListSheetProps<SubTripTraveller> {
  isGuestEnabled?: boolean;
}

export function TravelersDetails({ isGuestEnabled, ...sheet }: TravelersDetailsProps) {
  return (
    <ListSheet
      {...sheet}
      keyOf={({ userId }, index) => userId ?? String(index)}
      renderRow={(traveller) => (
        <TravelerItem traveller={traveller} isGuestEnabled={isGuestEnabled} />
      )}
    />
  );
}

interface TravelerItemProps {
  traveller: SubTripTraveller;
  isGuestEnabled?: boolean;
}

const TravelerItem = memo(function TravelerItem({ traveller, isGuestEnabled }: TravelerItemProps) {
  const { fullName, email, isPrimary } = traveller;
  const label = travellerLabel(traveller, isGuestEnabled);
  return (
    <View style={styles.row}>
      {fullName ? (
        <View style={styles.names}>
          <CardText size={14} numberOfLines={2}>
            {fullName}
          </CardText>
          {email ? (
            <CardText color={Color.BLUEY_GREY} numberOfLines={2}>
              {email}
            </CardText>
          ) : null}
        </View>
      ) : null}
      {label || isPrimary ? (
        <View style={styles.marks}>
          {label ? (
            <CardText color={Color.NEW_GREY} numberOfLines={1}>
              {label}
            </CardText>
          ) : null}
          {isPrimary ? (
            <Pill text={Strings.primary} color={Color.DODGER_BLUE} fill={Color.VERY_LIGHT_BLUE} />
          ) : null}
        </View>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 12,
  },
  names: { maxWidth: '75%', flexShrink: 1, gap: 2 },
  marks: { alignItems: 'flex-end', gap: 4 },
});

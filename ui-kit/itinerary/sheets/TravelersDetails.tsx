/*
 * Lists the travellers of a trip, with name and email at the left and marks at the right.
 * `ListSheet` provides the title, list and button, and `travellerLabel` picks the text of the
 * label.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Color } from '../../theme/color';
import { TravellerMarks } from '../parts/TravellerMarks';
import { travellerLabel } from '../rules';
import { type SubTripTraveller } from '../types';
import { ListSheet, type ListSheetProps } from './ListSheet';

interface TravelersDetailsProps extends ListSheetProps<SubTripTraveller> {
  isGuestEnabled?: boolean;
}

/**
 * `isGuestEnabled` is taken out of the props because the rows need it and `ListSheet` has no such
 * prop.
 */
export function TravelersDetails({ isGuestEnabled, ...sheet }: TravelersDetailsProps) {
  return (
    <ListSheet
      {...sheet}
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

/**
 * The email is inside the name's block, so a traveller without a name shows no email. The label is
 * undefined unless guests are enabled and the traveller has a user type.
 */
const TravelerItem = memo(function TravelerItem({ traveller, isGuestEnabled }: TravelerItemProps) {
  const { fullName, email, isPrimary } = traveller;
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
      <TravellerMarks label={travellerLabel(traveller, isGuestEnabled)} isPrimary={isPrimary} />
    </View>
  );
});

/**
 * `maxWidth` on `names` leaves at least a quarter of the row's width to the gap and the marks.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 12,
  },
  names: { maxWidth: '75%', flexShrink: 1, gap: 2 },
});

import { date, DateFormat } from '@tarvilo/base';
import { Button, FText, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { Color, DP } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';
import { selectSoldOut } from '#/state/property/selectors';
import { selectStay } from '#/state/property/stay';
import { useAppSelector } from '#/state/store/hooks';

interface SoldOutStripProps {
  handleCheckInDatePress: () => void;
}

/** Explains why the stay cannot be booked, and offers other dates. */
export function SoldOutStrip({ handleCheckInDatePress }: SoldOutStripProps) {
  const soldOut = useAppSelector(selectSoldOut);
  const { checkIn, guests } = useAppSelector(selectStay, shallowEqual);

  const day = date(checkIn);
  const dayText = `${day.format(DateFormat.HOTEL_CHECK_IN_DATE_FORMAT)}, ${day.format(DateFormat.LONG_YEAR)}`;
  const { heading, text, color, backgroundColor } = soldOut
    ? {
        heading: 'Sold out',
        text: `Selected hotel is sold out for ${dayText}.`,
        color: Color.LIGHT_RED,
        backgroundColor: '#FFE7E7',
      }
    : {
        heading: 'Unavailable',
        text: `Not enough rooms available to accommodate ${guests ?? 1} guests`,
        color: '#FF8000',
        backgroundColor: '#FFE5CB',
      };

  return (
    <View style={[styles.strip, { backgroundColor }]}>
      <View style={styles.line}>
        <Glyph name="alert-circle" size={20} color={color} />
        <FText role="heading" weight={700} style={[styles.heading, { color }]}>
          {heading}
        </FText>
      </View>
      <FText style={styles.text}>{text}</FText>
      <Button
        type="NO_COLOR"
        activeOpacity={0.7}
        onPress={handleCheckInDatePress}
        style={styles.button}
        textStyle={styles.buttonText}
      >
        {CONSTANTS.CHECK_DIFFERENT_DATES}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { alignItems: 'flex-start', gap: DP._8, padding: DP._16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: DP._8 },
  heading: { fontSize: DP._16 },
  text: { fontSize: DP._13, lineHeight: DP._18, color: Color.GREY_55 },
  button: {
    marginTop: DP._4,
    paddingVertical: DP._8,
    paddingHorizontal: DP._20,
    borderColor: Color.THEME_BLUE,
    backgroundColor: Color.TRANSPARENT,
  },
  buttonText: { fontSize: DP._13, color: Color.THEME_BLUE },
});

import { type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { Strings } from '../../strings/consumer';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { isPlatformIos, shadowObj, tID } from '../../utils';
import { Glyph } from '../Glyph';

interface SearchStripProps {
  checkInDateFormatted: string;
  checkOutDateFormatted: string;
  guest: string | number;
  handleCheckInDatePress?: PressHandler;
  handleCheckOutDatePress?: PressHandler;
  handleGuestPress?: PressHandler;
  /** False for white texts on the blue of the page headers. */
  useDefaultVariant?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The dates and guests of the search. Guests press one of them to change it. */
export function SearchStrip({
  checkInDateFormatted,
  checkOutDateFormatted,
  guest,
  handleCheckInDatePress,
  handleCheckOutDatePress,
  handleGuestPress,
  useDefaultVariant = true,
  style,
}: SearchStripProps) {
  const color = useDefaultVariant ? Color.LINK : Color.WHITE;
  const backgroundColor = useDefaultVariant ? Color.WHITE : Color.TWILIGHT_BLUE;
  const calendar = useDefaultVariant ? (
    <Glyph name="calendar-text" size={18} color={color} testID="icon-calendar" />
  ) : null;

  return (
    <View style={[styles.strip, useDefaultVariant && styles.light, { backgroundColor }, style]}>
      <View style={styles.dates}>
        <Pill
          name="checkInDate"
          label={Strings.check_in}
          text={checkInDateFormatted}
          color={color}
          onPress={handleCheckInDatePress}
        >
          {calendar}
        </Pill>
        <View style={[styles.arrow, { backgroundColor }]}>
          <Glyph name="arrow-right" size={12} color={color} testID="icon-arrow" />
        </View>
        <Pill
          name="checkOutDate"
          label={Strings.check_out}
          text={checkOutDateFormatted}
          color={color}
          onPress={handleCheckOutDatePress}
        >
          {calendar}
        </Pill>
      </View>
      <Pill
        name="guest"
        label={Strings.Guests}
        text={guest}
        color={color}
        onPress={handleGuestPress}
      >
        <Glyph name="account-outline" size={18} color={color} testID="icon-guest" />
      </Pill>
      <View style={styles.end} />
    </View>
  );
}

interface PillProps {
  /** For the test ids. */
  name: string;
  /** Meaning of the text, for screen readers. */
  label: string;
  text: string | number;
  color: string;
  onPress?: PressHandler;
  children: ReactNode;
}

function Pill({ name, label, text, color, onPress, children }: PillProps) {
  return (
    <FTouchableOpacity
      testID={tID(`button-${name}`)}
      accessibilityRole="button"
      accessibilityLabel={`${label} ${text}`}
      activeOpacity={0.5}
      onPress={onPress}
      style={styles.pill}
    >
      {children}
      <FText weight={500} testID={tID(`label-${name}`)} style={[styles.text, { color }]}>
        {text}
      </FText>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  strip: {
    ...shadowObj,
    zIndex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    // Adds up to 8 units with the margin of the pills, the same as between two lines of pills.
    paddingVertical: 4,
  },
  // Aligned with the hotel cards. In a header the back button is before the strip, so no padding is
  // needed.
  light: { paddingLeft: 8 },
  dates: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginRight: 16,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 34,
    marginVertical: 4,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Color.LINK_10,
  },
  text: { fontSize: 12 },
  arrow: {
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    marginHorizontal: -5,
    borderRadius: 9,
  },
  // A view instead of padding, because it can wrap when the pills need the whole width.
  end: { width: isPlatformIos() ? 30 : 10 },
});

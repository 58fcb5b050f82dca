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
  /** False if the strip is in a blue page header. Its texts are then white. */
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
  /** The test ids contain this name. */
  name: string;
  /** Says what `text` means. Screen readers read the label before the text. */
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
    // This padding and the margin of the pills are 8 units together. Two rows of pills have the
    // same distance.
    paddingVertical: 4,
  },
  // Aligns the pills with the hotel cards. In a blue page header the pills need no padding, because
  // the back button is to their left.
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
  // Adds space after the pills. This is a view and not padding, because a view can wrap to the next
  // line when the pills need the whole width.
  end: { width: isPlatformIos() ? 30 : 10 },
});

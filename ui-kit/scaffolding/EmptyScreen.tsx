/*
 * Fills a screen that has nothing to list with a centred column: image, heading, optional second
 * line and optional button. It holds no state; the texts decide which parts appear, and a press
 * goes to the caller. Each style prop comes after the built-in style, so it overrides single
 * values and keeps the rest.
 */
import { type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Button } from '../button/Button';
import { type PressHandler } from '../button/types';
import { Strings } from '../strings/corporate';
import { FText } from '../text/FText';
import { Color } from '../theme/color';

/**
 * Derived from the component, so `btnType` accepts exactly what `Button` accepts.
 */
type ButtonProps = ComponentProps<typeof Button>;

export interface EmptyScreenProps {
  image?: ReactNode;
  /**
   * A missing or empty heading is replaced by the standard text about an empty itinerary.
   */
  heading?: string;
  subHeading?: string;
  /**
   * The button appears only if this text is not empty; without it, `onPress` and `btnType` have no
   * effect.
   */
  btnText?: string;
  btnType?: ButtonProps['type'];
  onPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  subHeadingStyle?: StyleProp<TextStyle>;
}

/** Tells the guest that a screen has no content yet. It can also show a button. */
export function EmptyScreen({
  image,
  heading,
  subHeading,
  btnText,
  btnType,
  onPress,
  style,
  imageStyle,
  headingStyle,
  subHeadingStyle,
}: EmptyScreenProps) {
  return (
    <View style={[styles.page, style]}>
      <View style={[styles.image, imageStyle]}>{image}</View>
      <FText role="heading" style={[styles.heading, headingStyle]}>
        {heading || Strings.nothingInItineraryMsg}
      </FText>
      {!!subHeading && <FText style={[styles.subHeading, subHeadingStyle]}>{subHeading}</FText>}
      {!!btnText && (
        <Button type={btnType} textFont="medium" onPress={onPress} style={styles.button}>
          {btnText}
        </Button>
      )}
    </View>
  );
}

/**
 * `flexGrow` lets the page fill the free height of its parent, which gives `justifyContent` room
 * to centre the column.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', padding: 16 },
  image: { marginBottom: 18 },
  heading: { fontSize: 20, textAlign: 'center', color: Color.BLACK },
  subHeading: {
    marginTop: 4,
    paddingHorizontal: 44,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: Color.GREY_PURPLE,
  },
  button: { marginTop: 16, paddingVertical: 10, paddingHorizontal: 27 },
});

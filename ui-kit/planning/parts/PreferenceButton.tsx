import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type FTouchableOpacityProps } from '../../button/types';
import { CardText } from '../../corporate/CardText';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { type Preference } from '../types';

interface PreferenceButtonProps extends Pick<FTouchableOpacityProps, 'onPress' | 'testID'> {
  option: Preference;
}

/** Shows which rank the traveller has given to an option. A press sets or resets the rank. */
export function PreferenceButton({ option, onPress, testID }: PreferenceButtonProps) {
  const { preference } = option;
  const isLocked = Boolean(option.disablePref);
  const look = lookOf(option);
  return (
    // A disabled button lets presses through. Catch them here, otherwise they would open the card.
    <FTouchableOpacity accessible={false} focusable={false} onPress={ignore}>
      <FTouchableOpacity
        accessibilityRole="button"
        testID={testID}
        onPress={onPress}
        disabled={isLocked}
        style={[styles.button, { borderColor: look.border, backgroundColor: look.fill }]}
      >
        <CardText type="medium" greyedOut={false} color={look.text} style={styles.label}>
          {Strings.tapToSetPreference(Boolean(preference))}
        </CardText>
        <View style={styles.place}>
          <CardText
            type="medium"
            size={18}
            allowFontScaling={false}
            greyedOut={false}
            color={isLocked ? Color.LIGHT_BLUEY_GREY : Color.DARK}
          >
            {preference}
          </CardText>
        </View>
      </FTouchableOpacity>
    </FTouchableOpacity>
  );
}

const ignore = () => {};

function lookOf({ preference, disablePref }: Preference) {
  if (disablePref) {
    return { border: Color.LIGHT_BLUEY_GREY, fill: Color.LIGHT_BLUEY_GREY, text: Color.WHITE };
  }
  return preference
    ? { border: Color.SUN_YELLOW, fill: Color.SUN_YELLOW, text: Color.DARK }
    : { border: Color.TWILIGHT_BLUE, fill: undefined, text: Color.TWILIGHT_BLUE };
}

const styles = StyleSheet.create({
  button: {
    minHeight: 38,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    // The padding leaves room for the circle. It is the same on both sides, so that the text stays
    // centred.
    paddingHorizontal: 38,
    borderWidth: 1,
    borderRadius: 18,
  },
  label: { lineHeight: 16, textAlign: 'center' },
  place: {
    position: 'absolute',
    top: 3,
    right: 3,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: Color.WHITE,
  },
});

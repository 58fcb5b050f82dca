/*
 * Shows a button such as "LOGIN to get extra 10% off" at the bottom of the card. It checks neither
 * the login state nor the discount; the card does both before it renders the strip.
 */
import { StyleSheet } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';

interface MembersStripProps {
  /**
   * In per cent. Zero would read "0% off", so the caller has to leave the strip out in that case.
   */
  discount: number;
  onPress?: PressHandler;
}

export function MembersStrip({ discount, onPress }: MembersStripProps) {
  // The outer text joins three differently styled pieces into one sentence that wraps as a whole.
  // The spaces at the ends of the strings separate the pieces.
  return (
    <FTouchableOpacity
      testID={tID('button-login')}
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={styles.strip}
    >
      <FText style={styles.text}>
        <FText type="bold" testID={tID('label-login')} style={styles.login}>
          {'LOGIN '}
        </FText>
        <FText testID={tID('label-loginMsg')} style={styles.message}>
          {'to get extra '}
        </FText>
        <FText type="bold" testID={tID('label-extraDiscount')} style={styles.discount}>
          {`${discount}% off`}
        </FText>
      </FText>
    </FTouchableOpacity>
  );
}

/**
 * The lower corners repeat the radius of 4 in cardBox, so the coloured strip follows the card's
 * outline.
 */
const styles = StyleSheet.create({
  strip: {
    paddingVertical: 8,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: Color.EGG_SHELL,
  },
  text: { fontSize: 12, textAlign: 'center' },
  login: { fontSize: 12, color: Color.DODGER_BLUE },
  message: { fontSize: 12, color: Color.CHARCOAL_GREY },
  discount: { fontSize: 12, color: Color.DARK },
});

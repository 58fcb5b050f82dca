/*
 * Shows a short text that offers deals by e-mail, with a button next to it. The box asks for no
 * address and keeps no state. A press only calls `onPress`, and the caller does the rest.
 */
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { Strings } from '../../strings/consumer';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { tID } from '../../utils';

/** Offers to send the deals by e-mail. */
export function SubscribeBox({ onPress }: { onPress: () => void }) {
  // Only the button reacts to a press. The texts beside it are plain, unlike those on a brand
  // card, where the whole surface can be pressed.
  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        <FText weight={500} testID={tID('labelNeverMissADeal')} style={styles.title}>
          {Strings.NEVER_MISS_A_DEAL}
        </FText>
        <FText testID={tID('label-getDealsInYourInbox')} style={styles.subTitle}>
          {Strings.GET_DEALS_IN_YOUR_INBOX}
        </FText>
      </View>
      <FTouchableOpacity
        testID={tID('button-subscribe')}
        accessibilityRole="button"
        onPress={onPress}
        style={styles.button}
      >
        <FText weight={500} testID={tID('label-subscribe')} style={styles.label}>
          {Strings.SUBSCRIBE}
        </FText>
      </FTouchableOpacity>
    </View>
  );
}

/**
 * `flexShrink` lets long texts wrap, so that the button keeps its width.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 22,
    marginLeft: 24,
    marginRight: 16,
  },
  texts: { flexShrink: 1, gap: 8 },
  title: { fontSize: 14 },
  subTitle: { fontSize: 12, color: Color.GREY_7C },
  button: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: Color.YELLOW_HAZE,
  },
  label: { fontSize: 12 },
});

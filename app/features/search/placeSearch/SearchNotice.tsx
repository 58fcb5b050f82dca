/*
 * Shows a message about the search, with a button to try again if the caller passes onRetry.
 */
import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ERROR_CONSTANTS } from '#/core/constants';

interface SearchNoticeProps {
  text: string;
  /** Undefined if trying again would not help. */
  onRetry?: () => void;
}

export function SearchNotice({ text, onRetry }: SearchNoticeProps) {
  // The alert role lets screen readers announce the text when it appears, without moving the
  // focus.
  return (
    <View style={styles.notice}>
      <FText role="alert" style={styles.text}>
        {text}
      </FText>
      {onRetry && (
        <FTouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.5}
          onPress={onRetry}
          style={styles.button}
        >
          <FText type="medium" style={styles.retry}>
            {ERROR_CONSTANTS.BTN_TRY_AGAIN}
          </FText>
        </FTouchableOpacity>
      )}
    </View>
  );
}

/**
 * The negative margins of the button cancel the padding of the notice: 48 - 2 * 8 + 2 * 8 = 48. So
 * the button has its full height for touch, and a notice with one line of text is still only 48
 * high.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._16,
    minHeight: DP._48,
    paddingHorizontal: DP._16,
    paddingVertical: DP._8,
    backgroundColor: Color.LIGHT_BLUE,
  },
  text: { flex: 1, fontSize: DP._14, lineHeight: DP._20, color: Color.BLACK_17 },
  button: { justifyContent: 'center', minHeight: DP._48, marginVertical: -DP._8 },
  retry: { fontSize: DP._14, color: Color.THEME_BLUE },
});

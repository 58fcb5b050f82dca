import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '../../button/Button';
import { type PressHandler } from '../../button/types';
import { Strings } from '../../strings/consumer';
import { useLiveText } from '../../text/announcing';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { Glyph } from '../Glyph';

interface ResultsButtonProps {
  propertyCount: number | null;
  isLoading?: boolean;
  onPress?: PressHandler;
}

/** A button in front of the end of the list. The list fades to white behind the button. */
export function ResultsButton({ propertyCount, isLoading, onPress }: ResultsButtonProps) {
  const text = describe(propertyCount);
  useLiveText(isLoading ? '' : text);
  return (
    <View style={styles.footer}>
      <LinearGradient
        colors={[Color.WHITE_02, Color.WHITE, Color.WHITE]}
        locations={[0, 0.5, 1]}
        style={styles.fade}
      />
      <Button
        disabled={propertyCount === 0}
        activeOpacity={0.7}
        aria-busy={isLoading}
        accessibilityLabel={isLoading ? 'Counting hotels' : undefined}
        onPress={onPress}
        style={styles.button}
      >
        {/* Without `collapsable={false}`, Android would have no view that it can announce. */}
        <View collapsable={false} aria-live="polite" style={styles.content}>
          {isLoading ? (
            <ActivityIndicator color={Color.BLACK} />
          ) : (
            <FText weight={600} style={propertyCount === 0 && styles.none}>
              {text}
            </FText>
          )}
          {!isLoading && !!propertyCount && (
            <Glyph name="chevron-right" size={24} color={Color.DARK} />
          )}
        </View>
      </Button>
    </View>
  );
}

function describe(count: number | null) {
  if (count === null) return Strings.try_again;
  return count === 0 ? Strings.no_result_found : Strings.view_results(count);
}

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'flex-end',
    paddingRight: 16,
    paddingBottom: 20,
    pointerEvents: 'box-none',
  },
  // Touches go through the white fade, so that the guest can still press and scroll the rows behind
  // it.
  fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  button: { minHeight: 48, paddingVertical: 0, borderRadius: 30 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 200,
    paddingHorizontal: 16,
  },
  none: { color: Color.GREY_8F },
});

import { FText, Glyph } from '@tarvilo/ui-kit';
import { Pressable, StyleSheet } from 'react-native';
import { Color, DP, Strings, Utils } from '#/core/constants';

interface PlaceFieldProps {
  title?: string;
  /** True if the guest has tried to search without a place. */
  isMissing: boolean;
  onPress: () => void;
}

const { SEARCH_FOR_A_CITY_LOCALITY_OR_LANDMARK: PLACEHOLDER } = Strings.CALENDAR.SEARCH_CARD;

export function PlaceField({ title, isMissing, onPress }: PlaceFieldProps) {
  const text = title || PLACEHOLDER;
  const isWarning = isMissing && !title;

  return (
    <Pressable
      testID={Utils.tID('button-citySearch')}
      accessibilityRole="button"
      accessibilityLabel={text}
      onPress={onPress}
      style={({ pressed }) => [styles.field, pressed && styles.pressed]}
    >
      <Glyph name="magnify" size={DP._22} color={Color.DARK_BLUE_GREY} testID="icon-magnify" />
      <FText
        testID={Utils.tID('value-citySearch')}
        role={isWarning ? 'alert' : undefined}
        numberOfLines={1}
        weight={title || isWarning ? 600 : 400}
        style={[styles.text, !title && styles.placeholder, isWarning && styles.warning]}
      >
        {text}
      </FText>
      {isWarning && (
        <Glyph
          name="alert-outline"
          size={DP._20}
          color={Color.ORANGE_SUNSET}
          testID="icon-warning"
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._10,
    minHeight: DP._56,
    paddingHorizontal: DP._12,
    borderBottomWidth: DP._1,
    borderBottomColor: Color.GREY_E8,
  },
  pressed: { opacity: 0.5 },
  text: { flex: 1, fontSize: DP._14, color: Color.BLACK_17 },
  placeholder: { color: Color.DARK_BLUE_GREY },
  warning: { color: Color.ERROR_RED_50 },
});

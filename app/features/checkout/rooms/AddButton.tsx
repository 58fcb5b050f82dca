import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { LoaderSize, LoadingSpinner } from '#/core/components';
import { Color, DP } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';

interface AddButtonProps {
  /** Name of the room type and plan, for screen readers. */
  name: string;
  count: number;
  isLoading: boolean;
  /**
   * Undefined while the guest cannot add rooms. The button is not disabled then, because the focus
   * returns to it when the sheet closes.
   */
  onAdd?: () => void;
  onRemove?: () => void;
}

/**
 * At first, shows one button that adds a room. After that, shows two buttons, which add and remove
 * rooms.
 */
export function AddButton({ name, count, isLoading, onAdd, onRemove }: AddButtonProps) {
  const isFirst = count === 0;
  return (
    <View style={[styles.button, isFirst ? styles.outlined : styles.filled]}>
      {!isFirst && (
        <>
          <FTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`Remove room: ${name}`}
            hitSlop={reach}
            onPress={onRemove}
            style={styles.onBlue}
          >
            <Glyph name="minus" size={DP._18} color={Color.WHITE} />
          </FTouchableOpacity>
          {isLoading ? (
            <LoadingSpinner size={LoaderSize.EXTRA_SMALL} activeColor={Color.WHITE} />
          ) : (
            <FText weight={700} style={styles.count}>
              {count}
            </FText>
          )}
        </>
      )}
      {/* One button adds the first room and all later rooms, so that it keeps the focus. */}
      <FTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${CONSTANTS.ADD_ROOM}: ${name}`}
        activeOpacity={0.6}
        hitSlop={isFirst ? undefined : reach}
        onPress={onAdd}
        style={isFirst ? styles.whole : styles.onBlue}
      >
        {!isFirst ? (
          <Glyph name="plus" size={DP._18} color={Color.WHITE} />
        ) : isLoading ? (
          <LoadingSpinner size={LoaderSize.EXTRA_SMALL} activeColor={Color.LINK} />
        ) : (
          <FText weight={500} style={styles.add}>
            {CONSTANTS.ADD}
          </FText>
        )}
      </FTouchableOpacity>
    </View>
  );
}

const reach = { top: 30, bottom: 30, left: 20, right: 20 };

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: DP._100,
    minHeight: DP._36,
    borderRadius: DP._18,
  },
  outlined: { borderWidth: 1, borderColor: Color.LINK, backgroundColor: Color.WHITE },
  filled: {
    justifyContent: 'space-between',
    paddingHorizontal: DP._12,
    backgroundColor: Color.LINK,
  },
  whole: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DP._18,
  },
  // Make the browser's focus ring white, because a blue ring would be invisible on the blue button.
  onBlue: { outlineColor: Color.WHITE },
  add: { color: Color.LINK },
  count: { color: Color.WHITE },
});

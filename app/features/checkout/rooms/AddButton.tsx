import { FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { LoaderSize, LoadingSpinner } from '#/core/components';
import { Color, DP } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';

interface AddButtonProps {
  /** What the rooms are of, for screen readers. */
  name: string;
  count: number;
  isLoading: boolean;
  /** Without them the buttons rest. Disabled ones could not take the focus back from the sheet. */
  onAdd?: () => void;
  onRemove?: () => void;
}

/** Adds the first room, then also takes rooms away. */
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
      {/* One button for the first room and for more, or the keyboard would lose its place. */}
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
  // The browser's focus ring is blue, too.
  onBlue: { outlineColor: Color.WHITE },
  add: { color: Color.LINK },
  count: { color: Color.WHITE },
});

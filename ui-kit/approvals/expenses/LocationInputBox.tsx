import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { type PressHandler } from '../../button/types';
import { PickerField } from '../../forms/PickerField';
import { Cross } from '../../icons/actions';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { stopLetter, StopMark } from '../parts/StopMark';

interface LocationInputBoxProps {
  /** Position of the stop in its route. */
  index: number;
  value?: string | null;
  error?: string;
  /** True to draw a line to the next field. */
  joinBelow?: boolean;
  showRemoveButton?: boolean;
  /** True to add a margin as wide as the remove button, so that all fields have the same width. */
  addRightMargin?: boolean;
  onPress?: PressHandler;
  onRemove?: PressHandler;
}

/** One stop in the form of a mileage claim. */
export function LocationInputBox({
  index,
  value,
  error,
  joinBelow,
  showRemoveButton,
  addRightMargin,
  onPress,
  onRemove,
}: LocationInputBoxProps) {
  return (
    <View style={styles.row}>
      <StopMark
        index={index}
        joined={joinBelow}
        dashSize={5}
        top={40}
        style={error ? styles.raisedMark : styles.mark}
      />
      <View style={[styles.field, addRightMargin && styles.crossRoom]}>
        <PickerField
          label={labelOf(index, value)}
          value={value}
          helperText={error}
          error={Boolean(error)}
          onPress={onPress}
          topMargin={index === 0 ? 16 : 18}
          bottomMargin={error ? 0 : 6}
        />
      </View>
      {showRemoveButton ? (
        <FTouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${Strings.remove}: ${stopLetter(index)}`}
          onPress={onRemove}
          hitSlop={8}
          style={styles.cross}
        >
          <Cross width={18} height={18} stroke={Color.BATTLESHIP_GREY_TWO} />
        </FTouchableOpacity>
      ) : null}
    </View>
  );
}

function labelOf(index: number, value?: string | null) {
  if (index === 0) return Strings.start;
  return index > 1 && !value ? Strings.addAStop : Strings.stop;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // The input box is lower than the middle of its row. This margin moves the stop's letter down to
  // the box.
  mark: { marginTop: 12 },
  raisedMark: { marginTop: 10 },
  field: { flex: 1 },
  crossRoom: { marginRight: 26.3 },
  cross: { marginTop: 12 },
});

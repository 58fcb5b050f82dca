import { StyleSheet, View } from 'react-native';
import { Chip } from '../../corporate/Chip';
import { ChevronDown } from '../../icons/arrows';
import { Calendar } from '../../icons/things';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';
import { type MonthOption } from '../types';

/** Index of the chip that opens the list of all months. */
const MORE = 2;

interface MonthPickerProps {
  data: MonthOption[];
  onMonthChange(month: MonthOption): void;
  onMorePress: () => void;
}

/** A row of chips with the latest months. The app shows the row above a list of claims. */
export function MonthPicker({ data, onMonthChange, onMorePress }: MonthPickerProps) {
  return (
    <View style={styles.row}>
      {entriesOf(data).map((month, index) => {
        const { name, isSelected, showAsDropdown } = month;
        const icon = {
          width: 16,
          height: 16,
          stroke: isSelected ? Color.DODGER_BLUE : Color.DARK,
        };
        return (
          <Chip
            key={index}
            selected={Boolean(isSelected)}
            label={name}
            icon={showAsDropdown ? <Calendar {...icon} /> : null}
            onPress={() => (index === MORE ? onMorePress() : onMonthChange(month))}
            testID={`monthPicker-${index}`}
          >
            {showAsDropdown ? <ChevronDown {...icon} /> : null}
          </Chip>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });

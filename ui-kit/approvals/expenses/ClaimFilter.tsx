import { StyleSheet, View } from 'react-native';
import { type PressHandler } from '../../button/types';
import { ButtonPair } from '../../corporate/buttons';
import { TitleRow } from '../../corporate/TitleRow';
import { Checkbox } from '../../forms/Checkbox';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { OptionList } from '../parts/OptionList';
import { useCopies } from '../parts/useCopies';
import { type ExpenseTypeOption } from '../types';

interface ClaimFilterProps {
  data: ExpenseTypeOption[];
  onPressCancel?: PressHandler;
  onPressApply(options: ExpenseTypeOption[]): void;
}

/** Lets the user choose which kinds of expenses a list shows. "Apply" reports the choice. */
export function ClaimFilter({ data, onPressCancel, onPressApply }: ClaimFilterProps) {
  const [options, setOptions] = useCopies(data);

  const toggle = (_: ExpenseTypeOption, pressed: number) =>
    setOptions((current) =>
      current.map((option, index) =>
        index === pressed ? { ...option, isSelected: !option.isSelected } : option,
      ),
    );

  return (
    <View style={styles.sheet}>
      <TitleRow
        title={Strings.filterExpenseType}
        end={Strings.clearAll}
        onEndPress={() =>
          setOptions((current) => current.map((option) => ({ ...option, isSelected: false })))
        }
        hitSlop={8}
      />
      <OptionList
        data={options}
        onPress={toggle}
        testID="claimFilter"
        mark={({ name, isSelected }, press) => (
          <Checkbox
            accessibilityLabel={name}
            isChecked={Boolean(isSelected)}
            toggleChecked={press}
          />
        )}
      />
      <ButtonPair
        left={{ label: Strings.cancel, color: Color.DARK_BLUE, onPress: onPressCancel }}
        right={{ label: Strings.apply, onPress: () => onPressApply(options) }}
        style={styles.buttons}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 16, gap: 8, backgroundColor: Color.WHITE },
  buttons: { marginTop: 8 },
});

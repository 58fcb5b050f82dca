/*
 * Shows the months as a single-choice list with radio marks, and hands a pressed month to
 * `onItemPress` at once, without a button to confirm the choice.
 */
import { StyleSheet, View } from 'react-native';
import { type PressHandler } from '../../button/types';
import { TitleRow } from '../../corporate/TitleRow';
import { RadioActive, RadioPassive } from '../../icons/status';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { OptionList } from '../parts/OptionList';
import { useCopies } from '../parts/useCopies';
import { type MonthOption } from '../types';

interface MonthFilterProps {
  data: MonthOption[];
  onItemPress(month: MonthOption): void;
  /**
   * `MonthFilter` never calls this handler. The prop exists so that callers can use `MonthFilter`
   * and `ClaimFilter` in the same way.
   */
  onPressCancel?: PressHandler;
}

export function MonthFilter({ data, onItemPress }: MonthFilterProps) {
  // Nothing here changes the copies, so a press on 'Sep' leaves 'Oct' checked. The caller gets the
  // month with the `isSelected` value it had before the press, and has to apply the choice itself.
  const [months] = useCopies(data);
  return (
    <View style={styles.sheet}>
      <TitleRow title={Strings.selectMonth} />
      <OptionList
        isSingleChoice
        data={months}
        onPress={(month) => onItemPress(month)}
        testID="monthFilter"
        mark={({ isSelected }) => (isSelected ? <RadioActive /> : <RadioPassive />)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 16, gap: 8, backgroundColor: Color.WHITE },
});

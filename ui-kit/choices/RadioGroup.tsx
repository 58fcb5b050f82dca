/*
 * Shows named options of which one can be marked, and holds the current choice in its own state. A
 * press on a row first stores the value and then reports it, so the caller need not pass the
 * choice back.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { entriesOf } from '../utils/records';
import { RadioRow } from './RadioRow';

interface RadioGroupProps<Value> {
  /** Each value must be unique. */
  data: { name: string; value: Value }[];
  /** The initial choice. Later changes have no effect. */
  selectedVal?: Value;
  /**
   * Called for each press, even if the pressed option is already chosen.
   */
  onItemSelect?: (value: Value) => void;
  radioButtonAlignment?: 'right' | 'left';
  containerStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function RadioGroup<Value>({
  data,
  selectedVal,
  onItemSelect,
  radioButtonAlignment,
  containerStyle,
  itemStyle,
  textStyle,
}: RadioGroupProps<Value>) {
  // `useState` reads `selectedVal` at the first render only. To start again from another value,
  // the caller must remount the group, for example with a new `key`.
  const [chosen, setChosen] = useState(selectedVal);
  return (
    <View accessibilityRole="radiogroup" style={[styles.group, containerStyle]}>
      {entriesOf(data).map(({ name, value }) => (
        <RadioRow
          key={String(value)}
          name={name}
          isChosen={value === chosen}
          onPress={() => {
            // `Value` can be of any type. React would call a bare function as an updater, so the
            // arrow function wraps the value.
            setChosen(() => value);
            onItemSelect?.(value);
          }}
          markSide={radioButtonAlignment}
          style={itemStyle}
          textStyle={textStyle}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ group: { gap: 24 } });

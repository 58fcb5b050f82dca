import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { FSwitch } from '../../forms/FSwitch';
import { Color } from '../../theme/color';
import { FilterSection } from './FilterSection';
import { useSection } from './sections';

interface SwitchSectionProps {
  /** Of the value in the filter's data and in its result. */
  name: string;
  text: string;
  /** Where the switch starts. Nothing stays nothing until it is used. */
  value?: boolean | null;
  /** The sheet's "Clear all" leaves it alone. */
  staysWhenCleared?: boolean;
}

export function SwitchSection({ name, text, value: given, staysWhenCleared }: SwitchSectionProps) {
  const [value, setValue] = useState(given);
  const view = useSection(name, {
    data: value,
    clearAll: staysWhenCleared ? undefined : () => setValue(false),
  });
  return (
    <FilterSection ref={view}>
      <View style={styles.row}>
        <CardText size={14} color={Color.GREY_PURPLE} style={styles.text}>
          {text}
        </CardText>
        <FSwitch
          accessibilityLabel={text}
          value={Boolean(value)}
          onChange={() => setValue(!value)}
        />
      </View>
    </FilterSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { FSwitch } from '../../forms/FSwitch';
import { Color } from '../../theme/color';
import { FilterSection } from './FilterSection';
import { useSection } from './sections';

interface SwitchSectionProps {
  /** Key of the value, both in the filter's data and in the result of `onApply`. */
  name: string;
  text: string;
  /**
   * Initial value. Until the user changes the switch, the filter returns this value, even if it is
   * null.
   */
  value?: boolean | null;
  /** True if "Clear all" does not change the switch. */
  staysWhenCleared?: boolean;
}

export function SwitchSection({ name, text, value: given, staysWhenCleared }: SwitchSectionProps) {
  const [chosen, choose] = useState<boolean>();
  const value = chosen ?? given;
  const view = useSection(name, {
    data: value,
    clearAll: staysWhenCleared ? undefined : () => choose(false),
  });
  return (
    <FilterSection ref={view}>
      <View style={styles.row}>
        <CardText size={14} color={Color.GREY_PURPLE} style={styles.text}>
          {text}
        </CardText>
        <FSwitch accessibilityLabel={text} value={Boolean(value)} onChange={() => choose(!value)} />
      </View>
    </FilterSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});

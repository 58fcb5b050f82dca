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
  /** Stands until the switch is used, also as nothing. */
  value?: boolean | null;
  /** The sheet's "Clear all" leaves it alone. */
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

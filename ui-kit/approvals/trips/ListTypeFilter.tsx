import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Chip } from '../../corporate/Chip';
import { Color } from '../../theme/color';
import { entriesOf } from '../../utils/records';

type Id = string | number;

export interface ListTypeFilterProps {
  data?: { id: Id; title: string }[] | null;
  selected?: Id;
  onChange: (id: Id) => void;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Tabs above a list of trips. Each tab shows another list. */
export function ListTypeFilter({
  data,
  selected,
  onChange,
  style,
  buttonStyle,
  textStyle,
}: ListTypeFilterProps) {
  return (
    <View style={[styles.row, style]}>
      {entriesOf(data).map(({ id, title }, index) => (
        <Chip
          key={index}
          selected={id === selected}
          label={title}
          color={Color.CHARCOAL_GREY_TWO}
          onPress={() => {
            if (id !== selected) onChange(id);
          }}
          style={[styles.tab, buttonStyle]}
          textStyle={textStyle}
          testID={`ListTypeFilter_${title}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  // Each tab is at least as wide as its title. The tabs share the rest of the row.
  tab: { flexGrow: 1 },
});

import { Fragment } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Separator } from '../separators/Separator';
import { FText } from '../text/FText';
import { useDialogBoxStyle } from '../utils/layout';
import { entriesOf } from '../utils/records';
import { RadioRow } from './RadioRow';

interface SelectorItem {
  key: unknown;
  value: string;
}

interface SelectorProps<Item> {
  title?: string;
  data: Item[];
  /**
   * Key of the marked entry. After a press the caller must pass the new key, because the list does
   * not change the mark itself.
   */
  keySelected?: unknown;
  onItemSelect?: (item: Item) => void;
  containerStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
}

/** A list with a title, for a dialog or a sheet. One entry can be chosen. */
export function Selector<Item extends SelectorItem>({
  title,
  data,
  keySelected,
  onItemSelect,
  containerStyle,
  itemStyle,
}: SelectorProps<Item>) {
  const boxStyle = useDialogBoxStyle();
  return (
    <View style={[styles.container, containerStyle]}>
      <FText role="heading" style={styles.title}>
        {title}
      </FText>
      <ScrollView
        accessibilityRole="radiogroup"
        accessibilityLabel={title}
        bounces={false}
        style={boxStyle}
      >
        {entriesOf(data).map((item, index) => (
          <Fragment key={index}>
            {index > 0 ? <Separator style={styles.separator} /> : null}
            <RadioRow
              name={item.value}
              isChosen={item.key === keySelected}
              onPress={() => onItemSelect?.(item)}
              testID={`selector-${index}`}
              style={[styles.row, itemStyle]}
            />
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { paddingTop: 14, paddingBottom: 24 },
  title: { fontSize: 20, lineHeight: 28, marginBottom: 16, marginLeft: 24 },
  separator: { marginHorizontal: 24 },
  row: { paddingVertical: 16, paddingHorizontal: 24 },
});

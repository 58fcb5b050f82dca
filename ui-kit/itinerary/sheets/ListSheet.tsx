/*
 * Lays out a titled list with a button below it, and leaves the look of a row to the caller's
 * `renderRow`. `OtherDetails` and `TravelersDetails` both build on it by passing their own props
 * through and adding a row.
 */
import { type ReactElement, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View, type FlatList } from 'react-native';
import { type PressHandler } from '../../button/types';
import { RoundButton } from '../../corporate/buttons';
import { CardText } from '../../corporate/CardText';
import { SheetList } from '../../corporate/sheetLists';
import { Separator } from '../../separators/Separator';
import { entriesOf } from '../../utils/records';

export interface ListSheetProps<Item> {
  title?: string | null;
  data?: Item[] | null;
  /**
   * If this is empty, the button shows no label, and its accessibility label becomes "Done".
   */
  buttonText?: string;
  onDonePress?: PressHandler;
}

interface Props<Item> extends ListSheetProps<Item> {
  /**
   * Goes to the inner list, so a caller can control it, as `OtherDetails` does to flash the scroll
   * indicators.
   */
  ref?: Ref<FlatList<Item>>;
  renderRow: (item: Item) => ReactElement;
}

/** The content of a sheet: a list with a title, and a button below it. */
export function ListSheet<Item>({
  ref,
  title,
  data,
  buttonText = '',
  onDonePress,
  renderRow,
}: Props<Item>) {
  // The limit covers the title, list and button together. In a window 800 high it is 560, and a
  // longer list shrinks and scrolls so that the button stays visible.
  const maxHeight = useWindowDimensions().height * 0.7;
  return (
    <View style={[styles.sheet, { maxHeight }]}>
      <SheetList
        ref={ref}
        data={entriesOf(data)}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => renderRow(item)}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          <CardText type="medium" size={16} role="heading" numberOfLines={1}>
            {title}
          </CardText>
        }
        style={styles.list}
      />
      <RoundButton
        label={buttonText}
        accessibilityLabel={buttonText || 'Done'}
        onPress={onDonePress}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16, padding: 16 },
  list: { flexGrow: 0, flexShrink: 1 },
  // `minHeight` keeps the button's height if the button has no label.
  button: { minHeight: 40 },
});

import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { CardText } from '../../corporate/CardText';
import { SheetList } from '../../corporate/sheetLists';
import { Separator } from '../../separators/Separator';
import { useDialogBoxStyle } from '../../utils/layout';

interface OptionListProps<Option> {
  data: Option[];
  onPress: (option: Option, index: number) => void;
  /** Returns the control at the end of a row, such as a checkbox. */
  mark: (option: Option, press: () => void) => ReactNode;
  /**
   * If true, each row is a radio button. If false, only the control at the end of the row is
   * accessible.
   */
  isSingleChoice?: boolean;
  /** Start of each row's test id. The index of the row follows. */
  testID: string;
}

/** The options in a sheet. The list is at most half as high as the window. */
export function OptionList<Option extends { name: string; isSelected?: boolean | null }>({
  data,
  onPress,
  mark,
  isSingleChoice,
  testID,
}: OptionListProps<Option>) {
  const boxStyle = useDialogBoxStyle();
  const role = isSingleChoice
    ? ({ accessibilityRole: 'radio' } as const)
    : { accessible: false, focusable: false };
  return (
    <SheetList
      data={data}
      keyExtractor={(_, index) => String(index)}
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={boxStyle}
      renderItem={({ item, index }) => {
        const press = () => onPress(item, index);
        return (
          <>
            {index > 0 ? <Separator /> : null}
            <FTouchableOpacity
              {...role}
              aria-checked={isSingleChoice && Boolean(item.isSelected)}
              testID={`${testID}-${index}`}
              onPress={press}
              style={styles.row}
            >
              <CardText size={14} style={styles.label}>
                {item.name}
              </CardText>
              <View style={styles.mark}>{mark(item, press)}</View>
            </FTouchableOpacity>
          </>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 14 },
  label: { width: '70%' },
  mark: { width: '30%', alignItems: 'flex-end' },
});

import { type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { FONT_TYPE, FText } from '../text/FText';
import { Color } from '../theme/color';

export interface DropDownEntry {
  /** The main name, such as a city. */
  titleBold: string;
  /** Text after the name, such as a country. */
  titlePlain?: string;
  subTitle: string;
  itemIcon?: ReactNode;
  /** Short code at the end of the row, such as an airport code. */
  code?: string;
}

interface DropDownItemProps {
  entity: DropDownEntry;
  index: number;
  defaultIcon?: ReactNode;
  onPress: (entity: DropDownEntry, index: number) => void;
  itemStyle?: StyleProp<ViewStyle>;
}

export function DropDownItem({
  entity,
  index,
  defaultIcon,
  onPress,
  itemStyle,
}: DropDownItemProps) {
  const { titleBold, titlePlain, subTitle, itemIcon, code } = entity;
  return (
    <FTouchableOpacity
      testID={`dropDownItem-${index}`}
      accessibilityRole="button"
      onPress={() => onPress(entity, index)}
      style={[styles.row, itemStyle]}
    >
      <View style={styles.icon}>{itemIcon || defaultIcon}</View>
      <View style={styles.texts}>
        <View style={styles.names}>
          <FText type={FONT_TYPE.MEDIUM} numberOfLines={1} style={styles.title}>
            {titleBold}
            {titlePlain ? ', ' : ''}
            <FText style={styles.title}>{titlePlain}</FText>
          </FText>
          <FText numberOfLines={2} style={styles.subTitle}>
            {subTitle}
          </FText>
        </View>
        {code ? <FText style={styles.code}>{code}</FText> : null}
      </View>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 16 },
  icon: { marginTop: 1 },
  texts: { flex: 1, flexDirection: 'row', marginTop: 2, marginLeft: 8 },
  names: { flex: 1, paddingRight: 16 },
  title: { fontSize: 16, lineHeight: 18 },
  subTitle: { marginTop: 4, color: Color.NEW_GREY },
  code: { color: Color.NEW_GREY },
});

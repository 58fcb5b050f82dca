import {
  StyleSheet,
  type LayoutRectangle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { FText } from '../text/FText';
import { Color } from '../theme/color';

export interface TabStyles {
  tabStyle?: StyleProp<ViewStyle>;
  selectedTabTextStyle?: StyleProp<TextStyle>;
  unSelectedTabTextStyle?: StyleProp<TextStyle>;
}

interface TabProps extends TabStyles {
  title: string;
  selected: boolean;
  onPress: () => void;
  onLayout: (layout: LayoutRectangle) => void;
}

const hitSlop = { top: 10, bottom: 10, left: 10, right: 10 };

export function Tab({
  title,
  selected,
  onPress,
  onLayout,
  tabStyle,
  selectedTabTextStyle,
  unSelectedTabTextStyle,
}: TabProps) {
  return (
    <FTouchableOpacity
      accessibilityRole="tab"
      aria-selected={selected}
      hitSlop={hitSlop}
      style={[styles.tab, tabStyle]}
      onPress={onPress}
      onLayout={(event) => onLayout(event.nativeEvent.layout)}
    >
      <FText
        type="medium"
        style={[styles.title, selected ? selectedTabTextStyle : unSelectedTabTextStyle]}
      >
        {title}
      </FText>
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tab: { paddingHorizontal: 25, paddingVertical: 16 },
  title: { fontSize: 12, textAlign: 'center', color: Color.BATTLESHIP_GREY_TWO },
});

import { type ReactNode } from 'react';
import { StyleSheet, type LayoutRectangle, type StyleProp, type ViewStyle } from 'react-native';
import { FTouchableOpacity } from '../../button/FTouchableOpacity';
import { CardText } from '../../corporate/CardText';
import { Check, Cross } from '../../icons/actions';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { getRepString } from '../../utils/money';
import { joinWords } from '../../utils/words';

interface SeatTileProps {
  name?: string | null;
  price?: number | null;
  color?: string | null;
  isAvailable?: boolean | null;
  isSelected: boolean;
  textSize: number;
  onPress: () => void;
  /**
   * Called with the seat's position in its direct parent. This parent must be the seat's row or
   * lane.
   */
  onLayout: (layout: LayoutRectangle) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A seat with its price, or with a mark if it is selected or taken. */
export function SeatTile({
  name,
  price,
  color,
  isAvailable,
  isSelected,
  textSize,
  onPress,
  onLayout,
  style,
  testID,
  children,
}: SeatTileProps) {
  const priceText = price === 0 ? Strings.free : getRepString(price);
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={joinWords([name, priceText], ', ')}
      accessibilityState={{ selected: isSelected }}
      aria-pressed={isSelected}
      disabled={!isAvailable}
      testID={testID}
      onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout)}
      onPress={onPress}
      style={[
        styles.tile,
        { backgroundColor: isSelected ? Color.DARK_SEA_FOAM : (color ?? undefined) },
        style,
      ]}
    >
      {isSelected ? (
        <Check width={16} height={16} stroke={Color.WHITE} />
      ) : isAvailable ? (
        <CardText
          // A seat does not grow with the user's text size, so a larger price would be cut off.
          size={textSize}
          allowFontScaling={false}
          numberOfLines={1}
          style={styles.price}
        >
          {priceText}
        </CardText>
      ) : (
        <Cross width={16} height={16} stroke={Color.GREY_5} />
      )}
      {children}
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  price: { lineHeight: 18 },
});

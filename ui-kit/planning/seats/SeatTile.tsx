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
  /** Gets where the seat stands within its row or lane, whose direct child it must be. */
  onLayout: (layout: LayoutRectangle) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A seat with its price, or the mark of one that is chosen or taken. */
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
          // A seat doesn't grow with the device's texts, and would cut its price off.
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

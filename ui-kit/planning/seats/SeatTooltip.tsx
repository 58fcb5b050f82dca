/*
 * Draws a small box over a seat map, with either a warning or the holder, seat and price. It keeps
 * no state and measures nothing: the seat map decides when it is mounted and calculates `place`.
 * The box is positioned absolutely, so it moves no seats.
 */
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Info } from '../../icons/status';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils/layout';

interface SeatTooltipProps {
  /**
   * Counted from the parent's top left corner, so the caller must use the coordinates of the view
   * that contains the tooltip. A long message can make the box higher than `minHeight`.
   */
  place: { top: number; left: number; width: number; minHeight: number };
  passengerName?: string | null;
  seat: string;
  /**
   * Shown without further formatting. An empty string also removes the divider after the seat.
   */
  price: string | number;
  /** Message that replaces all other texts. */
  msg?: string;
}

/**
 * Says who has a seat, or why the passenger cannot take the seat. The tooltip ignores touches, so
 * that the user can press the seats behind it.
 */
export const SeatTooltip = ({ place, passengerName, seat, price, msg }: SeatTooltipProps) => (
  <View role="status" testID="seatTooltip" style={[styles.box, place]}>
    {msg ? (
      <View style={styles.row}>
        <Info width={14} height={14} stroke={Color.PASTEL_RED} />
        <CardText size={10} style={styles.msg}>
          {msg}
        </CardText>
      </View>
    ) : (
      <>
        <CardText numberOfLines={1}>{passengerName}</CardText>
        <View style={styles.row}>
          <CardText numberOfLines={1}>{seat}</CardText>
          {price ? <View style={styles.divider} /> : null}
          <CardText type="medium" numberOfLines={1} style={styles.price}>
            {price}
          </CardText>
        </View>
      </>
    )}
  </View>
);

/**
 * `box` has no width of its own; that comes from `place`.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: Color.LIGHT_PERIWINKLE,
    backgroundColor: Color.WHITE,
    pointerEvents: 'none',
    ...shadowObj,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  msg: { flex: 1, minHeight: 28 },
  divider: { width: 1, height: 10, backgroundColor: Color.GREY_9 },
  price: { flexShrink: 1 },
});

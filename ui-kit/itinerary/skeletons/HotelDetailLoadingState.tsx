/*
 * Draws a placeholder card for the details of a hotel booking. Gray blocks stand in for the data,
 * while the three section titles are real text from `Strings`. The small components below the main
 * one cover the shapes that repeat: a separator, a title, an icon with text, and a check-in
 * column.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Skeleton, SkeletonBlock } from '../../corporate/Skeleton';
import { Separator } from '../../separators/Separator';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils/layout';

/**
 * The block sizes are fixed numbers or percentages of the parent, so the card needs no props. The
 * components it uses are constants declared further down, which works because they are read at
 * render time, after the module has loaded.
 */
export const HotelDetailLoadingState = () => (
  <View style={styles.column}>
    <Skeleton style={styles.card}>
      <View style={styles.head}>
        <SkeletonBlock width={88} height={80} radius={8} />
        <View style={styles.names}>
          <SkeletonBlock width={130} height={14} />
          <SkeletonBlock width="80%" height={14} style={styles.lower} />
          <SkeletonBlock width={184} height={14} />
        </View>
      </View>
      <SkeletonBlock width="80%" height={14} style={styles.address} />
      <SkeletonBlock width="75%" height={14} style={styles.addressEnd} />
      <Rule />
      <View style={styles.ends}>
        <Marked width="50%" style={styles.booking} />
        <Marked width={80} />
      </View>
      <Rule />
      <View style={styles.ends}>
        <CheckIn />
        <CheckIn />
        <View style={styles.stack}>
          <SkeletonBlock width={80} height={14} />
          <SkeletonBlock width={20} height={14} />
        </View>
      </View>
      <Rule />
      <Title>{Strings.inclusions}</Title>
      <Marked width="30%" isRow />
      <Marked width="30%" isRow />
      <Rule />
      <Title>{Strings.travelersDetails}</Title>
      <Marked width="35%" isRow />
      <Marked width="45%" isRow />
      <Rule />
      <Title>{Strings.paymentMode}</Title>
      <View style={styles.ends}>
        <Marked width="60%" isRow style={styles.half} />
        <Marked width="60%" isRow style={styles.half} />
      </View>
    </Skeleton>
  </View>
);

/**
 * The margin of 16 above and below is set here, so neighbouring blocks need no space of their own.
 */
const Rule = () => <Separator style={styles.rule} />;

/**
 * Takes a plain string, because the titles are known before the data arrives.
 */
const Title = ({ children }: { children: string }) => (
  <CardText color={Color.GREY_PURPLE}>{children}</CardText>
);

interface MarkedProps {
  /**
   * Width of the text block alone. With 80 and no `isRow`, the line is 14 for the icon, 8 for the
   * gap and 80 for the text, so 102 in total.
   */
  width: DimensionValue;
  /** True for a line inside a section. Such a line is larger and has space above it. */
  isRow?: boolean;
  /**
   * Applied last, so it wins over the defaults: `booking` reduces the gap from 8 to 4.
   */
  style?: object;
}

/** Placeholder for an icon and the text next to it. */
const Marked = ({ width, isRow, style }: MarkedProps) => (
  <View style={[styles.marked, isRow && styles.row, style]}>
    <SkeletonBlock width={isRow ? 16 : 14} height={isRow ? 16 : 14} />
    <SkeletonBlock width={width} height={isRow ? 16 : 14} />
  </View>
);

/**
 * Three blocks of 14 with two gaps of 8 make a column 58 high. The column next to the two check-in
 * columns has two blocks and is shorter, at 36.
 */
const CheckIn = () => (
  <View style={styles.stack}>
    <SkeletonBlock width={80} height={14} />
    <SkeletonBlock width={74} height={14} />
    <SkeletonBlock width={80} height={14} radius={10} color={Color.PALE_GREY_TWO} />
  </View>
);

/**
 * `lower` adds its margin of 8 to the gap of 8 in `names`, so the second block has 16 above it and
 * 8 below. `half` gives the two payment marks equal widths, and `booking` takes the width that its
 * neighbour leaves free.
 */
const styles = StyleSheet.create({
  column: { marginHorizontal: 16, paddingTop: 16 },
  card: {
    padding: 16,
    paddingBottom: 24,
    borderRadius: 12,
    backgroundColor: Color.WHITE,
    ...shadowObj,
  },
  head: { flexDirection: 'row', gap: 8 },
  names: { flex: 1, gap: 8 },
  lower: { marginTop: 8 },
  address: { marginTop: 10 },
  addressEnd: { marginTop: 4 },
  rule: { marginVertical: 16 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  half: { flex: 1 },
  booking: { flex: 1, gap: 4 },
  marked: { flexDirection: 'row', gap: 8 },
  row: { marginTop: 16 },
  stack: { gap: 8 },
});

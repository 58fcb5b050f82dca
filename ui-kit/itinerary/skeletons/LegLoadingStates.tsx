/*
 * Draws placeholders for the legs of cab, bus, train and flight trips. `Pair` supplies the frame
 * for all four: a header block and a card, both rendered twice. Cab, bus and train share
 * `PlainCards` and differ only in the lines they pass to `Skeleton`. The flight card builds its
 * own blocks, because they stand side by side.
 */
import { type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Skeleton, SkeletonBlock } from '../../corporate/Skeleton';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils/layout';
import { FlightArrow } from '../flight/FlightArrow';

/**
 * Taken from the props of `Skeleton`, so the lists below are checked against what it accepts.
 */
type Lines = ComponentProps<typeof Skeleton>['lines'];

/** Renders its content twice, because a return trip has two legs. */
const Pair = ({ headerGap = 16, children }: { headerGap?: number; children: ReactNode }) => (
  <View style={styles.column}>
    {[0, 1].map((leg) => (
      <View key={leg}>
        <Skeleton lines={[[100, 17, headerGap]]} />
        {children}
      </View>
    ))}
  </View>
);

/** Cards with a date and a status, and simple lines below them. */
const PlainCards = ({ lines }: { lines: Lines }) => (
  <Pair>
    <View style={[styles.card, styles.plain]}>
      <Skeleton lines={lines}>
        <View style={styles.ends}>
          <SkeletonBlock width={72} height={16} />
          <SkeletonBlock width={72} height={20} radius={12} />
        </View>
      </Skeleton>
    </View>
  </Pair>
);

/**
 * Like the two lists below, this one is created once for the module, so both legs and later
 * renders share the same array. It must not be changed in place.
 */
const cab: Lines = [
  ['100%', 54, 12],
  ['100%', 1, 12],
  ['40%', 16, 12],
  ['60%', 16, 20],
  ['48%', 18, 16],
  ['35%', 16, 12],
  ['100%', 45],
];

const bus: Lines = [
  ['100%', 54, 16],
  ['100%', 16, 4],
  ['55%', 34, 12],
  ['100%', 1, 12],
  ['40%', 16, 14],
  ['100%', 16, 12],
  ['100%', 1, 12],
  ['45%', 16, 14],
  ['100%', 45],
];

/**
 * Follows the first six entries of `bus`, but starts with 72 instead of 54, and its last entry has
 * no third value.
 */
const train: Lines = [
  ['100%', 72, 16],
  ['100%', 16, 4],
  ['55%', 34, 12],
  ['100%', 1, 12],
  ['40%', 16, 14],
  ['100%', 16],
];

/**
 * To change the frame of these three, edit `PlainCards`; to change the content of one, edit its
 * list.
 */
export const CabDetailLoadingState = () => <PlainCards lines={cab} />;
export const BusDetailLoadingState = () => <PlainCards lines={bus} />;
export const TrainDetailLoadingState = () => <PlainCards lines={train} />;

/**
 * The header gap is 8 here instead of the default 16. In the first line the two stacks and the
 * arrow share the width equally, and in the second line two stacks take half each: with 300
 * available, that is 100 per column and then 150. `isLast` moves the blocks of the last column to
 * the right edge.
 */
export const FlightDetailLoadingState = () => (
  <Pair headerGap={8}>
    <View style={[styles.card, styles.flight]}>
      <Skeleton>
        <SkeletonBlock width={50} height={17} />
        <View style={styles.line}>
          <Stack widths={[57, 40]} />
          <View style={styles.middle}>
            <FlightArrow />
            <SkeletonBlock width={40} height={12} />
          </View>
          <Stack widths={[60, 40]} isLast />
        </View>
        <View style={styles.line}>
          <Stack widths={[50, 63]} />
          <Stack widths={[50, 63]} isLast />
        </View>
      </Skeleton>
    </View>
  </Pair>
);

/** Placeholder for a time and, below the time, a place. */
const Stack = ({ widths, isLast }: { widths: [number, number]; isLast?: boolean }) => (
  <View style={[styles.stack, isLast && styles.last]}>
    <SkeletonBlock width={widths[0]} height={17} />
    <SkeletonBlock width={widths[1]} height={19} />
  </View>
);

/**
 * `flex: 1` on both `stack` and `middle` keeps the columns equal, whatever the widths of the
 * blocks inside. In `flight`, `paddingBottom` overrides `padding` for the lower edge.
 */
const styles = StyleSheet.create({
  column: { margin: 16 },
  card: { borderRadius: 12, backgroundColor: Color.WHITE, ...shadowObj },
  plain: { marginBottom: 24, paddingHorizontal: 16, paddingVertical: 12 },
  flight: { marginBottom: 16, padding: 16, paddingBottom: 24 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 12 },
  line: { flexDirection: 'row', marginTop: 16 },
  stack: { flex: 1, gap: 4 },
  last: { alignItems: 'flex-end' },
  middle: { flex: 1, alignItems: 'center', gap: 4 },
});

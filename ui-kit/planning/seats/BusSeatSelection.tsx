/*
 * Draws one deck of a bus as lanes side by side, and answers a press on a seat with a call to the
 * app, a tooltip, or both. Layout events store each lane's left edge and each tile's position in
 * its lane. They go into refs, so measuring causes no render, and `toolTipOf` adds them up when a
 * tooltip is needed. A press runs from `Item` to `press`, which looks at the seat's holder and
 * then at the gender rules before it calls `onSeatPress`. The tooltip is drawn only while its seat
 * has a holder or a warning.
 */
import { memo, useRef } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { SheetScrollView } from '../../corporate/sheetLists';
import { GENDER } from '../../enums/internal';
import { SteeringWheel } from '../../icons/travel';
import { type FieldsOfHost, type Flags, type Numbers, type Texts } from '../../itinerary/types';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';
import { formattedPrice } from '../../utils/money';
import { type BusSeatToolTip, type SeatHolders, type SelectablePassenger } from '../types';
import { BUS_LAYOUT_ITEM_TYPE } from './busLayout';
import { getMapKey, usePlaces, useStableCallback, useTiles } from './seatMap';
import { SeatTile } from './SeatTile';
import { SeatTooltip } from './SeatTooltip';
import { useSeatTooltip } from './useSeatTooltip';

/**
 * Space below each place. The height of a vertical sleeper includes it, so a change here keeps
 * sleepers level with two seats.
 */
const GAP = 16;
/**
 * Space on each side of a lane, so neighbouring lanes are 8 apart. The width of a horizontal
 * sleeper depends on it.
 */
const LANE_MARGIN = 4;

interface BusLayoutItem
  extends
    Texts<'name' | 'colourCode'>,
    Numbers<'baseFare' | 'taxesAndFees'>,
    Flags<'available' | 'ladiesSeat' | 'malesSeat'>,
    FieldsOfHost {
  /** A value of `BUS_LAYOUT_ITEM_TYPE`. */
  type: string;
  /**
   * `usePlaces` writes both indexes into the app's record unless it is read-only. `press`
   * therefore sets them again on its copy.
   */
  rowIndex?: number;
  columnIndex?: number;
}

interface BusSeatSelectionProps<Seat> {
  /** The lanes of the deck from left to right, each from front to back. */
  data: Seat[][];
  /** The app's own value for this deck. It is passed to `onSeatPress`. */
  berth?: unknown;
  /**
   * Called with a copy of the seat, and only if nobody holds it and no gender rule forbids it.
   */
  onSeatPress(seat: Seat & { berth: unknown; toolTip: BusSeatToolTip }): void;
  /**
   * The passengers by seat name. A seat counts as selected if its name is a key here, whoever
   * holds it.
   */
  seatPassengerMap: SeatHolders;
  /**
   * Without a passenger, or without a known gender, reserved seats are refused.
   */
  activePassenger?: SelectablePassenger | null;
  seatSize: number;
  /** Width of the deck. */
  seatContainerWidth: number;
}

/** One deck of a bus. The app decides who gets the pressed seat. */
export function BusSeatSelection<Seat extends BusLayoutItem>({
  data,
  berth,
  onSeatPress,
  seatPassengerMap,
  activePassenger,
  seatSize,
  seatContainerWidth,
}: BusSeatSelectionProps<Seat>) {
  const places = usePlaces(data);
  // Holders are not part of the key, so choosing a seat keeps the lanes mounted and the measured
  // positions valid.
  const mapKey = getMapKey(places, seatContainerWidth, seatSize);
  const lefts = useRef<number[]>([]);
  const { keepTile, tileAt } = useTiles();
  const { shown, show, scroll } = useSeatTooltip({
    above: 0.3,
    places,
    mapKey,
    passengerId: activePassenger?.passengerId,
    ownSeat: activePassenger?.seatInfo?.toolTip?.name,
    nameOf: ({ name }) => name,
    toolTipOf,
  });

  // Combines the measurements into positions on the deck. A tile's `x` counts from its lane, so
  // the lane's left edge is added: a lane at 48 with a tile at 0 gives 48. Anything not measured
  // yet counts as 0. `width` and `height` are the tooltip's own size, not the seat's.
  function toolTipOf(item: BusLayoutItem, rowIndex: number, columnIndex: number): BusSeatToolTip {
    const { x, y, width, height } = tileAt(rowIndex, columnIndex);
    return {
      x: (lefts.current[rowIndex] ?? 0) + x,
      y,
      seatWidth: width,
      seatHeight: height,
      totalWidth: seatContainerWidth,
      name: item.name ?? '',
      seatPrice: priceOf(item),
      width: 110,
      height: 44,
    };
  }

  // The function must stay the same between renders, otherwise each memoized `Item` would render
  // again whenever the app passes a new `onSeatPress`.
  const press = useStableCallback<Parameters<ItemProps['onPress']>>(
    (item, rowIndex, columnIndex) => {
      const toolTip = toolTipOf(item, rowIndex, columnIndex);
      const isSelected = Boolean(seatPassengerMap[toolTip.name]);
      // A held seat skips the gender rules, so that its tooltip names the holder instead of
      // showing a warning.
      const warning = isSelected ? undefined : warningFor(item, activePassenger);
      if (!isSelected && !warning) {
        onSeatPress({ ...(item as Seat), rowIndex, columnIndex, berth, toolTip });
      }
      // This also runs for a seat that was just picked. Its tooltip has no message, so it becomes
      // visible once the app has added the holder to `seatPassengerMap`. A warning brings its own
      // width, which replaces the 110 because it is spread last.
      show({ ...toolTip, ...warning });
    },
  );

  const holder = shown && seatPassengerMap[shown.name]?.fullName;
  return (
    <SheetScrollView
      {...scroll}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <View style={[styles.deck, { width: seatContainerWidth }]}>
        <View style={styles.cabin}>
          <CardText color={Color.GREY_PURPLE}>{Strings.driverCabin}</CardText>
          <SteeringWheel />
        </View>
        <View key={mapKey} style={styles.lanes}>
          {places.map((lane, rowIndex) => (
            <View
              key={rowIndex}
              style={[
                styles.lane,
                lane[0]?.type === BUS_LAYOUT_ITEM_TYPE.EMPTY_SPACE
                  ? styles.aisle
                  : { width: seatSize },
              ]}
              onLayout={({ nativeEvent }) => {
                lefts.current[rowIndex] = nativeEvent.layout.x;
              }}
            >
              {lane.map((item, columnIndex) => (
                <Item
                  key={columnIndex}
                  item={item}
                  rowIndex={rowIndex}
                  columnIndex={columnIndex}
                  isSelected={Boolean(item.name && seatPassengerMap[item.name])}
                  seatSize={seatSize}
                  onPress={press}
                  onLayout={keepTile}
                />
              ))}
            </View>
          ))}
        </View>
        {shown && (shown.msg || holder) ? (
          <SeatTooltip
            place={placeOf(shown)}
            passengerName={holder}
            seat={shown.name}
            price={formattedPrice(shown.seatPrice, 2, false)}
            msg={shown.msg}
          />
        ) : null}
      </View>
    </SheetScrollView>
  );
}

/**
 * `memo` compares these props one by one. Pass `isSelected` as a boolean and not the whole map of
 * holders, because a new map would render every place again.
 */
interface ItemProps {
  item: BusLayoutItem;
  rowIndex: number;
  columnIndex: number;
  isSelected: boolean;
  seatSize: number;
  onPress: (item: BusLayoutItem, rowIndex: number, columnIndex: number) => void;
  onLayout: (tile: LayoutRectangle, rowIndex: number, columnIndex: number) => void;
}

const Item = memo(function Item({
  item,
  rowIndex,
  columnIndex,
  isSelected,
  seatSize,
  onPress,
  onLayout,
}: ItemProps) {
  if (item.type === BUS_LAYOUT_ITEM_TYPE.EMPTY_SPACE) {
    return <View style={[styles.empty, { width: seatSize, minHeight: seatSize }]} />;
  }
  const look = looks[item.type];
  // Types without a look, such as the NO_SEAT that `usePlaces` puts in for a missing place, draw
  // nothing and take no space in the lane.
  if (!look) return null;
  const length = seatSize - 16;
  return (
    <SeatTile
      name={item.name}
      // Show no price for an unknown fare: ₹0 would mean free of charge.
      price={item.baseFare == null ? null : priceOf(item)}
      color={item.colourCode}
      isAvailable={item.available}
      isSelected={isSelected}
      textSize={11}
      testID={`${look.testID}-${rowIndex}:${columnIndex}`}
      onPress={() => onPress(item, rowIndex, columnIndex)}
      onLayout={(tile) => onLayout(tile, rowIndex, columnIndex)}
      style={[styles.place, look.shape, look.size(seatSize)]}
    >
      {look.pillow ? <View style={[styles.pillow, look.pillow(length)]} /> : null}
    </SeatTile>
  );
});

const priceOf = ({ baseFare, taxesAndFees }: BusLayoutItem) =>
  (baseFare ?? 0) + (taxesAndFees ?? 0);

/** Returns the message for a passenger who must not take this seat. */
function warningFor(
  { ladiesSeat, malesSeat }: BusLayoutItem,
  passenger?: SelectablePassenger | null,
) {
  // This rule comes first. If a seat has both flags, a man passes it and gets the message for
  // female seats; everybody else gets the one for male seats.
  if (malesSeat && passenger?.gender !== GENDER.MALE) {
    return { msg: Strings.msgForMaleSeat, width: 150 };
  }
  if (ladiesSeat && passenger?.gender !== GENDER.FEMALE) {
    return { msg: Strings.msgForFemaleSeat, width: 160 };
  }
  return undefined;
}

/** Puts the tooltip below the middle of the seat, but keeps it inside the deck. */
function placeOf({ x, y, seatWidth, seatHeight, totalWidth, width, height }: BusSeatToolTip) {
  // With x = 100, a seat 32 wide, a deck of 300 and a tooltip of 110, the middle is 116 and `left`
  // is 116 - 55 = 61. At x = 260 only 24 remain to the right of the middle, so `left` becomes 300
  // - 110 - 8 = 182.
  const middle = x + seatWidth / 2;
  const isAtRight = totalWidth - middle < width / 2;
  const left = x < width / 2 ? 8 : isAtRight ? totalWidth - width - 8 : middle - width / 2;
  return { top: y + seatHeight + height + 8, left, width, minHeight: height };
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 16 },
  deck: {
    marginBottom: 24,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Color.LIGHT_PERIWINKLE,
  },
  cabin: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    marginBottom: 24,
    paddingRight: 12,
    borderBottomWidth: 1,
    borderColor: Color.LIGHT_PERIWINKLE,
  },
  lanes: { flexDirection: 'row', marginHorizontal: LANE_MARGIN },
  lane: { alignItems: 'flex-end', marginHorizontal: LANE_MARGIN },
  aisle: { flex: 1, alignItems: 'center' },
  empty: { flexGrow: 1, marginBottom: GAP },
  place: { marginBottom: GAP, borderWidth: 0.5, borderColor: Color.LIGHT_PERIWINKLE },
  lying: { borderTopRightRadius: 0, borderBottomLeftRadius: 8 },
  pillow: { position: 'absolute', bottom: 7, backgroundColor: Color.WHITE },
});

interface Look {
  testID: string;
  size: (seat: number) => { width: number; height: number };
  shape?: typeof styles.lying;
  pillow?: (length: number) => object;
}

/**
 * Looked up by an item's `type`. The record is partial, so a lookup can give undefined.
 */
const looks: Partial<Record<string, Look>> = {
  SEAT: { testID: 'Seats', size: (seat) => ({ width: seat, height: seat }) },
  VERTICAL_SLEEPER: {
    testID: 'verticalSeats',
    // As tall as two seats and the gap between them: 80 for a seat size of 32.
    size: (seat) => ({ width: seat, height: 2 * seat + GAP }),
    pillow: (length) => ({ left: 7, width: length, height: 4 }),
  },
  HORIZONTAL_SLEEPER: {
    testID: 'horizontalSeats',
    // As wide as two seats and the margins between their lanes: 72 for a seat size of 32. The lane
    // is only 32 wide and aligns its places at the right, so the sleeper reaches over the lane to
    // its left.
    size: (seat) => ({ width: 2 * (seat + LANE_MARGIN), height: seat }),
    shape: styles.lying,
    pillow: (length) => ({ right: 7, width: 4, height: length }),
  },
};

/*
 * Draws the cabin of a flight as rows of places, with column labels on top and row numbers in the
 * aisles. Layout events store the bottom of each row and the position of each tile in refs, and
 * `toolTipOf` reads them when a tooltip is needed. A press runs from `Cell` to `press`, which
 * offers a free seat to the app and then asks for the tooltip. The tooltip is drawn only if
 * `seatPassengerMap` has a holder for the seat at that time. Rows and tooltip share the scroll
 * view's content as parent, so a row's `y` needs no conversion.
 */
import { Fragment, memo, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type LayoutRectangle } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { SheetScrollView } from '../../corporate/sheetLists';
import { type Flags, type Numbers, type Texts } from '../../itinerary/types';
import { Strings } from '../../strings/corporate';
import { formattedPrice } from '../../utils/money';
import { type FlightSeatToolTip, type SeatHolders, type SelectablePassenger } from '../types';
import { getMapKey, usePlaces, useStableCallback, useTiles } from './seatMap';
import { SeatTile } from './SeatTile';
import { SeatTooltip } from './SeatTooltip';
import { useSeatTooltip } from './useSeatTooltip';

/**
 * `placeOf` uses this both to centre the tooltip and as its real width, so the two cannot drift
 * apart.
 */
const TOOLTIP_WIDTH = 110;
const TOOLTIP_HEIGHT = 50;

interface FlightSeatCell
  extends
    Texts<'code' | 'colorCode' | 'seatTypeValue'>,
    Numbers<'price'>,
    Flags<'isSeatAvailable'> {
  /** "SEAT", "AISLE" or "NO_SEAT". */
  type: string;
  /**
   * `usePlaces` fills in both indexes unless the record is read-only, so `press` adds them to its
   * copy as well.
   */
  rowIndex?: number;
  columnIndex?: number;
}

interface SeatSelectionProps<Seat> {
  /** The rows of the cabin from front to back. */
  data: Seat[][];
  /** Labels of the columns. The aisle's label is empty. */
  listColumns: (string | null | undefined)[];
  /**
   * The passengers by seat code. Any holder makes a seat selected, not just the active passenger.
   */
  seatPassengerMap: SeatHolders;
  activePassenger: SelectablePassenger;
  /** Index of the shown flight within the journey. */
  activeStoppage: number;
  /**
   * Called with a copy of the seat, and only if nobody holds it. `toolTip` holds the position
   * measured at the press.
   */
  onSeatPress(seat: Seat & { toolTip: FlightSeatToolTip }): void;
}

/** The cabin of a flight. The app decides who gets the pressed seat. */
export function SeatSelection<Seat extends FlightSeatCell>({
  data,
  listColumns,
  seatPassengerMap,
  activePassenger,
  activeStoppage,
  onSeatPress,
}: SeatSelectionProps<Seat>) {
  const places = usePlaces(data);
  // The key contains the window's width, because the seats move when the user turns the phone.
  const mapKey = getMapKey(places, useWindowDimensions().width);
  // For each row, the `y` at which a tooltip for its seats starts.
  const bottoms = useRef<number[]>([]);
  const { keepTile, tileAt } = useTiles();
  const { shown, show, size, scroll } = useSeatTooltip({
    above: 0.45,
    places,
    mapKey,
    passengerId: activePassenger?.passengerId,
    part: activeStoppage,
    ownSeat: activePassenger?.seatDetails?.[activeStoppage]?.seatInfo?.toolTip?.seatCode,
    nameOf: ({ code }) => code,
    toolTipOf,
  });

  // Rows start at the left edge of the map, so a tile's `x` is used as it is. The total width
  // comes from the measured scroll view, because the component gets no width as a prop. A missing
  // code becomes an empty string.
  function toolTipOf(
    cell: FlightSeatCell,
    rowIndex: number,
    columnIndex: number,
  ): FlightSeatToolTip {
    const { x, width } = tileAt(rowIndex, columnIndex);
    return {
      x,
      seatWidth: width,
      y: bottoms.current[rowIndex] ?? 0,
      totalWidth: size.current.width,
      seatPrice: formattedPrice(cell.price ?? undefined) ?? '',
      seatCode: cell.code ?? '',
      seatType: cell.seatTypeValue ?? undefined,
    };
  }

  // Keeps one identity between renders, so that a new `onSeatPress` from the app does not render
  // all cells again.
  const press = useStableCallback<Parameters<CellProps['onPress']>>(
    (cell, rowIndex, columnIndex) => {
      const toolTip = toolTipOf(cell, rowIndex, columnIndex);
      if (!seatPassengerMap[toolTip.seatCode])
        onSeatPress({ ...(cell as Seat), rowIndex, columnIndex, toolTip });
      // Runs for free seats too. Nothing is visible at first, but the tooltip appears as soon as
      // the app has recorded the holder under this code.
      show(toolTip);
    },
  );

  const holder = shown && seatPassengerMap[shown.seatCode]?.fullName;
  return (
    <SheetScrollView {...scroll} showsVerticalScrollIndicator={false}>
      <CardText style={styles.end}>{Strings.front}</CardText>
      <View style={[styles.row, styles.heading]}>
        {listColumns?.map((label, index) => (
          <CardText
            key={index}
            size={textSizeOf(listColumns.length)}
            style={[
              styles.label,
              label ? placeStyle(listColumns.length) : aisleStyle(listColumns.length),
            ]}
          >
            {label}
          </CardText>
        ))}
      </View>
      <Fragment key={mapKey}>
        {places.map((row, rowIndex) => (
          <View
            key={rowIndex}
            style={styles.row}
            onLayout={({ nativeEvent: { layout } }) => {
              // The row has 16 of padding below its tiles, so subtracting 10 leaves 6 between tile
              // and tooltip. A row at 100 with tiles 40 high is 56 high: the tiles end at 140 and
              // the tooltip starts at 146.
              bottoms.current[rowIndex] = layout.y + layout.height - 10;
            }}
          >
            {row.map((cell, columnIndex) => (
              <Cell
                key={columnIndex}
                cell={cell}
                rowIndex={rowIndex}
                columnIndex={columnIndex}
                isSelected={Boolean(cell.code && seatPassengerMap[cell.code])}
                count={row.length}
                onPress={press}
                onLayout={keepTile}
              />
            ))}
          </View>
        ))}
      </Fragment>
      <CardText style={styles.end}>{Strings.back}</CardText>
      {shown && holder ? (
        <SeatTooltip
          place={placeOf(shown)}
          passengerName={holder}
          seat={shown.seatCode}
          price={shown.seatPrice}
        />
      ) : null}
    </SheetScrollView>
  );
}

/**
 * Compared one by one by `memo`. `count` is passed instead of the row, and `isSelected` instead of
 * the map of holders, so that a change elsewhere leaves this cell alone.
 */
interface CellProps {
  cell: FlightSeatCell;
  rowIndex: number;
  columnIndex: number;
  isSelected: boolean;
  /** Number of places in the row. */
  count: number;
  onPress: (cell: FlightSeatCell, rowIndex: number, columnIndex: number) => void;
  onLayout: (tile: LayoutRectangle, rowIndex: number, columnIndex: number) => void;
}

const Cell = memo(function Cell({
  cell,
  rowIndex,
  columnIndex,
  isSelected,
  count,
  onPress,
  onLayout,
}: CellProps) {
  // An empty square keeps the other seats of the row in their columns. Places that `usePlaces`
  // filled in come here too.
  if (cell.type === 'NO_SEAT') return <View style={[placeStyle(count), styles.square]} />;
  // The number comes from the row's position in `data`, counted from 1, and not from the seat
  // codes.
  if (cell.type === 'AISLE') {
    return (
      <CardText size={textSizeOf(count)} style={[styles.label, aisleStyle(count)]}>
        {rowIndex + 1}
      </CardText>
    );
  }
  // Every other type is drawn as a seat, not only "SEAT".
  return (
    <SeatTile
      name={cell.code}
      price={cell.price}
      color={cell.colorCode}
      isAvailable={cell.isSeatAvailable}
      isSelected={isSelected}
      textSize={textSizeOf(count)}
      testID={`flightSeat-${rowIndex}:${columnIndex}`}
      onPress={() => onPress(cell, rowIndex, columnIndex)}
      onLayout={(tile) => onLayout(tile, rowIndex, columnIndex)}
      style={[placeStyle(count), styles.square]}
    />
  );
});

/** Rows with at least this many places have smaller texts and gaps, to fit a narrow phone. */
const MANY = 10;

/** The more places in a row, the smaller its text. */
const textSizeOf = (count: number) => (count >= MANY ? 8 : count === 4 ? 16 : 11);

/**
 * The labels above the cabin use these two functions as well. Columns line up only if labels and
 * cells get the same styles, so both need counts on the same side of `MANY`.
 */
const placeStyle = (count: number) => [styles.place, count >= MANY && styles.closePlace];
const aisleStyle = (count: number) => (count >= MANY ? styles.narrowAisle : styles.aisle);

/** Puts the tooltip below the middle of the seat, but keeps it inside the map. */
function placeOf({ x, y, seatWidth, totalWidth }: FlightSeatToolTip) {
  // On a map 384 wide, a seat 40 wide at x = 170 gives 170 + 20 - 55 = 135. At x = 324 the result
  // would be 289, so it is limited to 384 - 110 - 8 = 266. A seat at x = 4 is closer to the edge
  // than half a tooltip and gives 4.
  const half = TOOLTIP_WIDTH / 2;
  const rightmost = totalWidth - TOOLTIP_WIDTH - 8;
  const left = x < half ? 4 : Math.min(x + seatWidth / 2 - half, rightmost);
  return { top: y, left, width: TOOLTIP_WIDTH, minHeight: TOOLTIP_HEIGHT };
}

const styles = StyleSheet.create({
  end: { textAlign: 'center', paddingVertical: 8 },
  heading: { paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', paddingBottom: 16 },
  place: { flex: 1, minWidth: 20, marginHorizontal: 4 },
  square: { aspectRatio: 1 },
  closePlace: { marginHorizontal: 2 },
  aisle: { minWidth: 30 },
  narrowAisle: { minWidth: 18 },
  label: { textAlign: 'center' },
});

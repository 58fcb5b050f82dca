import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutChangeEvent, type ScrollView } from 'react-native';

const SHOWN_FOR = 2000;

interface SeatTooltipInputs<Seat, ToolTip> {
  /**
   * Fraction of the view's height that stays visible above a seat after the map has scrolled to it.
   */
  above: number;
  places: Seat[][];
  /** Key of the map (see `getMapKey`). When it changes, seats may have moved. */
  mapKey: string;
  /**
   * `passengerId` is the active passenger. `part` is the visible part of the journey. `ownSeat` is
   * the passenger's seat in that part.
   */
  passengerId?: string;
  part?: number;
  ownSeat?: string;
  nameOf: (seat: Seat) => string | null | undefined;
  toolTipOf: (seat: Seat, rowIndex: number, columnIndex: number) => ToolTip;
}

/** Shows the tooltip of a seat for a moment, after a press or when its passenger becomes active. */
export function useSeatTooltip<Seat, ToolTip extends { y: number }>({
  above,
  places,
  mapKey,
  passengerId,
  part,
  ownSeat,
  nameOf,
  toolTipOf,
}: SeatTooltipInputs<Seat, ToolTip>) {
  const ref = useRef<ScrollView>(null);
  const size = useRef({ width: 0, height: 0 });
  const [last, setLast] = useState<{ toolTip: ToolTip; mapKey: string; part?: number }>();

  function show(toolTip: ToolTip) {
    const y = Math.max(0, toolTip.y - above * size.current.height);
    ref.current?.scrollTo({ y, animated: true });
    setLast({ toolTip, mapKey, part });
  }

  // Calculate the seat's position again. The position that the app has stored may be wrong, because
  // the size of the map may have changed.
  const showAgain = useEffectEvent(() => {
    if (!ownSeat || size.current.height === 0) return;
    places.forEach((line, rowIndex) => {
      const columnIndex = line.findIndex((seat) => nameOf(seat) === ownSeat);
      const seat = line[columnIndex];
      if (seat) show(toolTipOf(seat, rowIndex, columnIndex));
    });
  });
  useEffect(() => showAgain(), [passengerId, part, ownSeat]);

  useEffect(() => {
    if (!last) return;
    const timer = setTimeout(() => setLast(undefined), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [last]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => (size.current = nativeEvent.layout);
  const shown = last?.mapKey === mapKey && last.part === part ? last.toolTip : undefined;
  return { shown, show, size, scroll: { ref, onLayout } };
}

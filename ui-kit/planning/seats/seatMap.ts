import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, type ScrollView } from 'react-native';

const SHOWN_FOR = 2000;

interface HeldSeatInputs<ToolTip> {
  /** The part of the view's height that stays above a seat which is scrolled to. */
  above: number;
  /** The passenger being served, and the part of the journey. */
  passenger: unknown;
  part?: unknown;
  /** What the host has kept of that passenger's seat. */
  stored?: ToolTip | null;
}

/** The seat whose holder is being told, for a moment after a tap or when a passenger's turn comes. */
export function useHeldSeat<ToolTip extends { y: number }>({
  above,
  passenger,
  part,
  stored,
}: HeldSeatInputs<ToolTip>) {
  const ref = useRef<ScrollView>(null);
  const size = useRef({ width: 0, height: 0 });
  const [held, setHeld] = useState<ToolTip>();

  function hold(toolTip: ToolTip) {
    const y = Math.max(0, toolTip.y - above * size.current.height);
    ref.current?.scrollTo({ y, animated: true });
    setHeld(toolTip);
  }

  const showAgain = useEffectEvent(() => {
    if (stored && size.current.height > 0) hold(stored);
  });
  useEffect(() => showAgain(), [passenger, part]);

  useEffect(() => {
    if (!held) return;
    const timer = setTimeout(() => setHeld(undefined), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [held]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => (size.current = nativeEvent.layout);
  return { held, hold, size, scroll: { ref, onLayout } };
}

/** One function for good, which does what the last drawing wants: no seat is redrawn for it. */
export function useSteady<Values extends unknown[]>(callback: (...values: Values) => void) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...values: Values) => latest.current(...values), []);
}

interface Place {
  type?: string;
  rowIndex?: number;
  columnIndex?: number;
}

/** Writes into each record where it stands in its map. A host may keep its records frozen. */
export function useNumberedPlaces(data: Place[][]) {
  useLayoutEffect(() => numberPlaces(data), [data]);
}

function numberPlaces(data: Place[][]) {
  data.forEach((line, rowIndex) =>
    line.forEach((place, columnIndex) => {
      if (Object.isExtensible(place)) Object.assign(place, { rowIndex, columnIndex });
    }),
  );
}

/**
 * As a key, has a map of another shape drawn anew. Browsers tell of a new size only, and a seat
 * that merely moved would keep its old place.
 */
export const shapeOf = (data: Place[][]) =>
  data.map((line) => line.map(({ type }) => type).join()).join(';');

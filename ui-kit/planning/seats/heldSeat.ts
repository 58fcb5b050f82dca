import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutChangeEvent, type ScrollView } from 'react-native';

const SHOWN_FOR = 2000;

interface HeldSeatInputs<Seat, ToolTip> {
  /** Part of the view's height that stays visible above a seat after scrolling to it. */
  above: number;
  places: Seat[][];
  /** Key of the map (see `getMapKey`). When it changes, seats may have moved. */
  plan: string;
  /** The active passenger, the shown part of the journey, and the passenger's seat there. */
  passengerId?: string;
  part?: number;
  ownSeat?: string;
  nameOf: (seat: Seat) => string | null | undefined;
  toolTipOf: (seat: Seat, rowIndex: number, columnIndex: number) => ToolTip;
}

/** Returns the seat with a tooltip: for a moment after a press, or when its passenger is active. */
export function useHeldSeat<Seat, ToolTip extends { y: number }>({
  above,
  places,
  plan,
  passengerId,
  part,
  ownSeat,
  nameOf,
  toolTipOf,
}: HeldSeatInputs<Seat, ToolTip>) {
  const ref = useRef<ScrollView>(null);
  const size = useRef({ width: 0, height: 0 });
  const [held, setHeld] = useState<{ toolTip: ToolTip; plan: string; part?: number }>();

  function hold(toolTip: ToolTip) {
    const y = Math.max(0, toolTip.y - above * size.current.height);
    ref.current?.scrollTo({ y, animated: true });
    setHeld({ toolTip, plan, part });
  }

  // Use the seat's current position, not the one that the app has stored: the size of the map may
  // have changed.
  const showAgain = useEffectEvent(() => {
    if (!ownSeat || size.current.height === 0) return;
    places.forEach((line, rowIndex) => {
      const columnIndex = line.findIndex((seat) => nameOf(seat) === ownSeat);
      const seat = line[columnIndex];
      if (seat) hold(toolTipOf(seat, rowIndex, columnIndex));
    });
  });
  useEffect(() => showAgain(), [passengerId, part, ownSeat]);

  useEffect(() => {
    if (!held) return;
    const timer = setTimeout(() => setHeld(undefined), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [held]);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => (size.current = nativeEvent.layout);
  const shown = held?.plan === plan && held.part === part ? held.toolTip : undefined;
  return { held: shown, hold, size, scroll: { ref, onLayout } };
}

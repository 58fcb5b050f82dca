import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutChangeEvent, type ScrollView } from 'react-native';

const SHOWN_FOR = 2000;

interface HeldSeatInputs<ToolTip> {
  /** The part of the view's height that stays above a seat which is scrolled to. */
  above: number;
  /** What the map shows. With another plan the seat isn't where it was. */
  plan: string;
  /** Whose turn it is, for which part of the journey, and the seat that they have there. */
  passengerId?: string;
  part?: number;
  ownSeat?: string;
  /** Finds the seat which that passenger has on this map. */
  findOwn: () => ToolTip | null | undefined;
}

/** The seat whose holder is being told, for a moment after a tap or when a passenger's turn comes. */
export function useHeldSeat<ToolTip extends { y: number }>({
  above,
  plan,
  passengerId,
  part,
  ownSeat,
  findOwn,
}: HeldSeatInputs<ToolTip>) {
  const ref = useRef<ScrollView>(null);
  const size = useRef({ width: 0, height: 0 });
  const [held, setHeld] = useState<{ toolTip: ToolTip; plan: string; part?: number }>();

  function hold(toolTip: ToolTip) {
    const y = Math.max(0, toolTip.y - above * size.current.height);
    ref.current?.scrollTo({ y, animated: true });
    setHeld({ toolTip, plan, part });
  }

  const showAgain = useEffectEvent(() => {
    const own = size.current.height > 0 && findOwn();
    if (own) hold(own);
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

interface OwnSeatInputs<Seat, ToolTip> {
  places: Seat[][];
  isOwn: (seat: Seat) => boolean;
  toolTipOf: (seat: Seat, rowIndex: number, columnIndex: number) => ToolTip;
}

/**
 * Where a passenger's seat is told again, if it is on this map. Not where the host remembers it: the
 * map may have another size by now.
 */
export function findOwnSeat<Seat, ToolTip>({
  places,
  isOwn,
  toolTipOf,
}: OwnSeatInputs<Seat, ToolTip>) {
  const rowIndex = places.findIndex((line) => line.some(isOwn));
  const columnIndex = places[rowIndex]?.findIndex(isOwn) ?? -1;
  const seat = places[rowIndex]?.[columnIndex];
  return seat && toolTipOf(seat, rowIndex, columnIndex);
}

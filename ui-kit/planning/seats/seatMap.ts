import { useCallback, useLayoutEffect, useMemo, useRef } from 'react';
import { type LayoutRectangle } from 'react-native';

/** One function for good, which does what the last drawing wants: no seat is redrawn for it. */
export function useStableCallback<Values extends unknown[]>(callback: (...values: Values) => void) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...values: Values) => latest.current(...values), []);
}

/** Where each seat stands within its row or lane. */
export function useTiles() {
  const tiles = useRef<Partial<Record<string, LayoutRectangle>>>({});
  const keepTile = useCallback((layout: LayoutRectangle, rowIndex: number, columnIndex: number) => {
    tiles.current[`${rowIndex}:${columnIndex}`] = layout;
  }, []);
  const tileAt = (rowIndex: number, columnIndex: number) =>
    tiles.current[`${rowIndex}:${columnIndex}`] ?? { x: 0, y: 0, width: 0, height: 0 };
  return { keepTile, tileAt };
}

interface Place {
  type?: string;
  name?: string | null;
  code?: string | null;
  rowIndex?: number;
  columnIndex?: number;
}

const gap = Object.freeze({ type: 'NO_SEAT' });

/**
 * The places of a map, with a gap for each one that is missing. Writes into each record where it
 * stands. A host may keep its records frozen.
 */
export function usePlaces<Seat extends Place>(data: Seat[][] | null | undefined): Seat[][] {
  const places = useMemo(
    () => (data ?? []).map((line) => (line ?? []).map((place) => place ?? (gap as Seat))),
    [data],
  );
  useLayoutEffect(() => numberPlaces(places), [places]);
  return places;
}

function numberPlaces(places: Place[][]) {
  places.forEach((line, rowIndex) =>
    line.forEach((place, columnIndex) => {
      if (Object.isExtensible(place)) Object.assign(place, { rowIndex, columnIndex });
    }),
  );
}

/**
 * As a key, has another map drawn anew. Browsers tell of a new size only, and a seat that merely
 * moved would keep its old place.
 */
export const getMapKey = (places: Place[][], ...sizes: number[]) =>
  JSON.stringify([
    sizes,
    places.map((line) => line.map(({ type, name, code }) => [type, name, code])),
  ]);

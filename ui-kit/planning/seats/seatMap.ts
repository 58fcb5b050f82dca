import { useCallback, useLayoutEffect, useMemo, useRef } from 'react';
import { type LayoutRectangle } from 'react-native';

/**
 * Returns a function that is the same in every render, but always calls the newest `callback`.
 * Seats with this function do not re-render when `callback` changes.
 */
export function useStableCallback<Values extends unknown[]>(callback: (...values: Values) => void) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...values: Values) => latest.current(...values), []);
}

/** Remembers the position of each seat within its row or lane. */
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
 * Returns the places of a seat map. Each missing place is replaced with `gap`. The hook also writes
 * `rowIndex` and `columnIndex` into each record that is not read-only.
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
 * Returns a React key for the map. The key changes with the seats and with `sizes`, so that React
 * mounts the map again. Otherwise seats could have wrong positions in browsers, because there
 * `onLayout` is not called when a seat moves but keeps its size.
 */
export const getMapKey = (places: Place[][], ...sizes: number[]) =>
  JSON.stringify([
    sizes,
    places.map((line) => line.map(({ type, name, code }) => [type, name, code])),
  ]);

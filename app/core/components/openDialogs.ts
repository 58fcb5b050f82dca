import { useSyncExternalStore } from 'react';

let count = 0;
const listeners = new Set<() => void>();

function change(difference: number) {
  count += difference;
  listeners.forEach((listener) => listener());
}

/** Call this when a dialog opens. Call the returned function when the dialog closes. */
export function countDialog() {
  change(1);
  return () => change(-1);
}

/** True while a dialog is open over the pages. */
export const isDialogOpen = () => count > 0;

export const useIsDialogOpen = () => useSyncExternalStore(subscribe, isDialogOpen);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

import { createContext, useContext, useLayoutEffect, useRef, type RefObject } from 'react';
import { type View } from 'react-native';

/** How a sheet reaches what its sections hold. */
export interface FilterSectionHandle {
  /** What the section shows now. */
  readonly data: unknown;
  clearAll?: () => void;
  showAll?: () => void;
}

export interface Section {
  handle: FilterSectionHandle;
  view: RefObject<View | null>;
}

type Register = (name: string, section: Section) => () => void;

export const SheetContext = createContext<Register>(() => () => {});

/**
 * Makes a section part of the sheet around it, under the name that its data has in the result.
 * Gives the ref of the section's view.
 */
export function useSection(name: string, handle: FilterSectionHandle) {
  const register = useContext(SheetContext);
  const view = useRef<View>(null);
  // On each drawing, for the handle speaks of what was drawn.
  useLayoutEffect(() => register(name, { handle, view }));
  return view;
}

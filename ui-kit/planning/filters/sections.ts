import { createContext, useContext, useLayoutEffect, useRef, type RefObject } from 'react';
import { type View } from 'react-native';

/** Gives the sheet access to the data of a section. */
export interface FilterSectionHandle {
  /** The data that the section shows now. */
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
 * Registers a section in the `FilterSheet` around it. `name` is the key of the section's data in
 * the result. Returns the ref for the section's view.
 */
export function useSection(name: string, handle: FilterSectionHandle) {
  const register = useContext(SheetContext);
  const view = useRef<View>(null);
  // Register the section again after every render, because `handle` contains the data of that
  // render.
  useLayoutEffect(() => register(name, { handle, view }));
  return view;
}

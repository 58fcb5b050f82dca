import {
  createContext,
  Fragment,
  type PropsWithChildren,
  type ReactNode,
  use,
  useId,
  useLayoutEffect,
  useState,
} from 'react';
import { Coverable } from './Coverable';

type SetSheet = (id: string, sheet: ReactNode) => void;

const HostContext = createContext<SetSheet | null>(null);

/** Wraps all screens. While a sheet is open, screen readers and the Tab key cannot reach them. */
export function SheetHost({ children }: PropsWithChildren) {
  const [sheets, setSheets] = useState(new Map<string, ReactNode>());
  const [setSheet] = useState<SetSheet>(() => (id: string, sheet: ReactNode) => {
    setSheets((current) => {
      const next = new Map(current);
      if (sheet) next.set(id, sheet);
      else next.delete(id);
      return next;
    });
  });

  return (
    <HostContext value={setSheet}>
      <Coverable isCovered={sheets.size > 0}>{children}</Coverable>
      {Array.from(sheets, ([id, sheet]) => (
        <Fragment key={id}>{sheet}</Fragment>
      ))}
    </HostContext>
  );
}

/** Renders its content in `SheetHost`, above all screens and the tab bar. */
export function AboveScreens({ children }: PropsWithChildren) {
  const id = useId();
  const setSheet = use(HostContext);
  useLayoutEffect(() => setSheet?.(id, children), [setSheet, id, children]);
  useLayoutEffect(() => () => setSheet?.(id, null), [setSheet, id]);
  return setSheet ? null : children;
}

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

type Draw = (id: string, sheet: ReactNode) => void;

const HostContext = createContext<Draw | null>(null);

/** Wraps all screens. While a sheet is open, screen readers and the Tab key cannot reach them. */
export function SheetHost({ children }: PropsWithChildren) {
  const [sheets, setSheets] = useState(new Map<string, ReactNode>());
  const [draw] = useState<Draw>(() => (id: string, sheet: ReactNode) => {
    setSheets((current) => {
      const next = new Map(current);
      if (sheet) next.set(id, sheet);
      else next.delete(id);
      return next;
    });
  });

  return (
    <HostContext value={draw}>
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
  const draw = use(HostContext);
  useLayoutEffect(() => draw?.(id, children), [draw, id, children]);
  useLayoutEffect(() => () => draw?.(id, null), [draw, id]);
  return draw ? null : children;
}

import {
  type CSSProperties,
  type PointerEvent,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type ViewStyle } from 'react-native';
import { prefersReducedMotion } from '#/lib/prefersReducedMotion';
import { Color } from '#/lib/theme/color';
import { Backdrop } from './Backdrop';
import { PartBoundary } from './PartBoundary';
import { type SheetPanelProps } from './sheet.types';
import { SheetDialog } from './SheetDialog';
import { SheetGrip } from './SheetGrip';
import { AboveScreens } from './SheetHost';

const SLIDE_MS = 250;

/** An open sheet, as high as its content. The guest drags it by the handle, never by the content. */
export function SheetPanel(props: SheetPanelProps) {
  return (
    <AboveScreens>
      <SlidingSheet {...props} />
    </AboveScreens>
  );
}

/**
 * This is a separate component, because the effects of `SheetPanel` run before `SheetHost` has
 * rendered the sheet.
 */
function SlidingSheet({ ref, name, onChange, onClose, children }: SheetPanelProps) {
  const panel = useRef<HTMLDivElement>(null);
  const [duration] = useState(() => (prefersReducedMotion() ? 0 : SLIDE_MS));
  /**
   * True while the sheet is open, and false when it closes. Undefined until the sheet starts to
   * slide up.
   */
  const [isUp, setIsUp] = useState<boolean>();
  /**
   * How far the guest has dragged the sheet down, in pixels. Undefined while the guest is not
   * dragging.
   */
  const [pulled, setPulled] = useState<number>();
  const present = () => setIsUp(true);
  const dismiss = () => setIsUp(false);
  useImperativeHandle(ref, () => ({ present, dismiss }), []);

  useEffect(() => {
    const start = requestAnimationFrame(() => {
      // Makes the browser compute the closed position first. Otherwise the sheet would not slide.
      panel.current?.getBoundingClientRect();
      setIsUp(true);
    });
    return () => cancelAnimationFrame(start);
  }, []);

  const settle = useEffectEvent(() => {
    onChange(isUp ? 0 : -1);
    if (!isUp) onClose();
  });
  useEffect(() => {
    if (isUp === undefined) return;
    const timer = setTimeout(() => settle(), duration);
    return () => clearTimeout(timer);
  }, [isUp, duration]);

  const pulledFrom = useRef(0);
  function hold({ clientY, currentTarget, pointerId }: PointerEvent) {
    currentTarget.setPointerCapture(pointerId);
    pulledFrom.current = clientY;
    setPulled(0);
  }
  function pull({ clientY }: PointerEvent) {
    if (pulled !== undefined) setPulled(Math.max(0, clientY - pulledFrom.current));
  }
  function release() {
    if ((pulled ?? 0) > (panel.current?.offsetHeight ?? 0) / 4) dismiss();
    setPulled(undefined);
  }

  const transform = `translateY(${isUp ? `${pulled ?? 0}px` : '100%'})`;
  const transition = pulled === undefined ? `transform ${duration}ms ease-out` : 'none';
  const dimming = { opacity: isUp ? 0.8 : 0, transitionDuration: `${duration}ms` } as ViewStyle;
  return (
    <div style={place}>
      <Backdrop onPress={dismiss} style={[backdrop, dimming]} />
      <div ref={panel} style={{ ...panelLook, transform, transition }}>
        <div
          style={handle}
          onPointerDown={hold}
          onPointerMove={pull}
          onPointerUp={release}
          onPointerCancel={release}
        >
          <SheetGrip />
        </div>
        <div style={content}>
          <SheetDialog name={name} isOpen={isUp !== false} onRequestClose={dismiss}>
            <PartBoundary>{children}</PartBoundary>
          </SheetDialog>
        </div>
      </div>
    </div>
  );
}

/**
 * The overflow is clipped. Otherwise the browser would scroll the page when a control below the
 * lower edge gets the focus.
 */
const place: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'flex-end',
  overflow: 'clip',
};

const backdrop = {
  position: 'absolute',
  inset: 0,
  backgroundColor: Color.BLACK,
  transitionProperty: 'opacity',
} as ViewStyle;

const panelLook: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  maxHeight: '100%',
  borderRadius: '24px 24px 0 0',
  backgroundColor: Color.WHITE,
};

const handle: CSSProperties = { touchAction: 'none', cursor: 'grab' };

const content: CSSProperties = { minHeight: 0, overflowY: 'auto' };

import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetView,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet';
import {
  type ComponentRef,
  type PropsWithChildren,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet } from 'react-native';
import { DP } from '#/lib/theme/dp';
import { PartBoundary } from './PartBoundary';
import { type SheetPanelProps } from './sheet.types';
import { SheetDialog } from './SheetDialog';
import { SheetGrip } from './SheetGrip';
import { AboveScreens } from './SheetHost';
import { SheetKeyboardContext } from './sheetKeyboard';

/** A sheet as high as its content. The guest drags it by the handle, never by the content. */
export default function DraggableSheet({ ref, onChange, onClose, children }: SheetPanelProps) {
  const sheet = useRef<ComponentRef<typeof BottomSheet>>(null);
  const hasMoved = useRef(false);
  const present = () => sheet.current?.snapToIndex(0);

  function dismiss() {
    // A sheet that has not been measured yet ignores `close()` and would still open, so call
    // `onClose` at once.
    if (hasMoved.current) sheet.current?.close();
    else onClose();
  }

  useImperativeHandle(ref, () => ({ present, dismiss }));

  return (
    <AboveScreens>
      <BottomSheet
        ref={sheet}
        enablePanDownToClose
        enableContentPanningGesture={false}
        keyboardBlurBehavior="restore"
        backdropComponent={SheetBackdrop}
        handleComponent={SheetGrip}
        backgroundStyle={styles.panel}
        // As a single accessible element, the sheet would hide its controls from screen readers.
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        onAnimate={() => {
          hasMoved.current = true;
        }}
        onChange={onChange}
        onClose={onClose}
      >
        <BottomSheetView>
          <SheetDialog onRequestClose={dismiss}>
            <PartBoundary>
              <KeyboardFollower>{children}</KeyboardFollower>
            </PartBoundary>
          </SheetDialog>
        </BottomSheetView>
      </BottomSheet>
    </AboveScreens>
  );
}

/**
 * The sheet library avoids the keyboard only for its own text input, which sets `target` in this
 * state. Set it for our fields too.
 */
function KeyboardFollower({ children }: PropsWithChildren) {
  const { animatedKeyboardState } = useBottomSheetInternal();
  const [handlers] = useState(() => {
    const mark = (target?: number) => animatedKeyboardState.set((state) => ({ ...state, target }));
    return { onFocus: () => mark(1), onBlur: () => mark() };
  });
  return <SheetKeyboardContext value={handlers}>{children}</SheetKeyboardContext>;
}

function SheetBackdrop(props: BottomSheetBackdropProps) {
  return (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={0.8}
      accessibilityLabel="Close"
    />
  );
}

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: DP._24, borderTopRightRadius: DP._24 },
});

import { type PropsWithChildren, type Ref, useImperativeHandle, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { AppModal, windowInsets } from './AppModal';
import { Backdrop } from './Backdrop';
import { clipped } from './clipped';
import { PartBoundary } from './PartBoundary';
import { type SheetHandle } from './sheet.types';
import { useSlideIn } from './useSlideIn';

interface ModalSheetProps extends PropsWithChildren {
  ref?: Ref<SheetHandle>;
  /** Name for screen readers, if the sheet has no heading. */
  name?: string;
  /** Overrides the style of the panel. */
  style?: StyleProp<ViewStyle>;
}

/**
 * A panel that slides in from below, on top of everything else. The caller is not told when the
 * panel closes.
 */
export function ModalSheet({ ref, name, style, children }: ModalSheetProps) {
  const [isVisible, setIsVisible] = useState(false);
  const present = () => setIsVisible(true);
  const dismiss = () => setIsVisible(false);
  useImperativeHandle(ref, () => ({ present, dismiss }), []);

  return (
    <AppModal
      transparent
      animationType="fade"
      name={name}
      visible={isVisible}
      onRequestClose={dismiss}
    >
      <BottomPanel onPressBeside={dismiss} style={style}>
        {children}
      </BottomPanel>
    </AppModal>
  );
}

interface BottomPanelProps extends PropsWithChildren {
  onPressBeside: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * A panel that slides in from the lower edge of the screen and darkens the rest. Render it in a
 * dialog window that fades in.
 */
export function BottomPanel({ onPressBeside, style, children }: BottomPanelProps) {
  const { onLayout, slide } = useSlideIn();
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <Animated.View onLayout={onLayout} style={[styles.panel, style, slide]}>
        <PartBoundary>{children}</PartBoundary>
      </Animated.View>
      <Backdrop onPress={onPressBeside} style={styles.backdrop} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  // The order is reversed, because the panel is rendered before the backdrop. So screen readers and
  // the Tab key start with the panel.
  screen: {
    ...clipped,
    flex: 1,
    flexDirection: 'column-reverse',
    backgroundColor: Color.MODAL_TRANSPARENT,
  },
  backdrop: { flex: 1 },
  panel: {
    // Makes scrolling content shrink when the keyboard opens.
    flexShrink: 1,
    paddingTop: DP._16,
    paddingBottom: DP._24 + windowInsets.bottom,
    borderTopLeftRadius: DP._20,
    borderTopRightRadius: DP._20,
    backgroundColor: Color.WHITE,
  },
});

import { type PropsWithChildren, type Ref, useImperativeHandle, useState } from 'react';
import {
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { AppModal, windowInsets } from './AppModal';
import { Backdrop } from './Backdrop';
import { PartBoundary } from './PartBoundary';
import { type SheetHandle } from './sheet.types';

interface ModalSheetProps extends PropsWithChildren {
  ref?: Ref<SheetHandle>;
  /** For screen readers, where no heading says what the sheet is for. */
  name?: string;
  /** Laid over the style of the panel. */
  style?: StyleProp<ViewStyle>;
}

/** A panel that slides in from below, above everything else. It does not tell when it closes. */
export function ModalSheet({ ref, name, style, children }: ModalSheetProps) {
  const [isVisible, setIsVisible] = useState(false);
  const present = () => setIsVisible(true);
  const dismiss = () => setIsVisible(false);
  useImperativeHandle(ref, () => ({ present, dismiss }), []);

  return (
    <AppModal
      transparent
      animationType="slide"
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

/** Stands at the lower edge of a window of its own, and darkens the rest. */
export function BottomPanel({ onPressBeside, style, children }: BottomPanelProps) {
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <View style={[styles.panel, style]}>
        <PartBoundary>{children}</PartBoundary>
      </View>
      <Backdrop onPress={onPressBeside} style={styles.backdrop} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  // The panel stands first, so that screen readers and the Tab key start with it.
  screen: { flex: 1, flexDirection: 'column-reverse', backgroundColor: Color.MODAL_TRANSPARENT },
  backdrop: { flex: 1 },
  panel: {
    // Content that scrolls gets the room that the keyboard leaves.
    flexShrink: 1,
    paddingTop: DP._16,
    paddingBottom: DP._24 + windowInsets.bottom,
    borderTopLeftRadius: DP._20,
    borderTopRightRadius: DP._20,
    backgroundColor: Color.WHITE,
  },
});

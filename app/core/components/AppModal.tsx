import { ToastHost } from '@tarvilo/base';
import { useEffect, useState } from 'react';
import { DeviceEventEmitter, Modal, type ModalProps } from 'react-native';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { prefersReducedMotion } from '#/lib/prefersReducedMotion';
import { navigationInfo } from '../navigation/navigationRef';
import { DialogName } from './DialogName';
import { useBackControl } from './useBackControl';
import { useEndWithPage } from './useEndWithPage';
import { useTurn } from './useTurn';

interface AppModalProps extends Omit<ModalProps, 'onRequestClose'> {
  /** For screen readers, where no heading says what the dialog is for. */
  name?: string;
  onRequestClose?: () => void;
}

/** The window of a dialog reaches below the phone's own bars, unlike the app's. */
export const windowInsets = initialWindowMetrics?.insets ?? {
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
};

/**
 * The window of every dialog. Browsers stack windows in the order in which they were mounted, so
 * each opening mounts a new one: what was opened last lies on top.
 */
export function AppModal({
  visible = true,
  name,
  animationType,
  onRequestClose,
  children,
  ...modal
}: AppModalProps) {
  const isShown = useTurn(visible);
  const [last, setLast] = useState({ isShown, openings: 0 });
  if (isShown !== last.isShown) {
    setLast({ isShown, openings: last.openings + (isShown ? 1 : 0) });
  }
  useBackControl(() => onRequestClose?.(), visible);
  useEndWithPage(() => onRequestClose?.(), visible);
  useEffect(() => {
    if (!visible) return;
    navigationInfo.openDialogs += 1;
    return () => void (navigationInfo.openDialogs -= 1);
  }, [visible]);
  return (
    <Modal
      key={last.openings}
      visible={isShown}
      animationType={prefersReducedMotion() ? 'none' : animationType}
      onRequestClose={passOnBackPress}
      {...modal}
    >
      <DialogName name={name} />
      {children}
      {/* Messages of the screens below would lie behind this window. */}
      {isShown && (
        <SafeAreaInsetsContext value={windowInsets}>
          <ToastHost position="top" />
        </SafeAreaInsetsContext>
      )}
    </Modal>
  );
}

/** Android tells the window alone of the back button. What lies on top within it comes first. */
const passOnBackPress = () => DeviceEventEmitter.emit('hardwareBackPress');

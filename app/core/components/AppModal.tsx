import { ToastHost } from '@tarvilo/base';
import { AnnounceLater } from '@tarvilo/ui-kit';
import { useEffect, useState } from 'react';
import { DeviceEventEmitter, Modal, type ModalProps } from 'react-native';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { prefersReducedMotion } from '#/lib/prefersReducedMotion';
import { DialogName } from './DialogName';
import { countDialog } from './openDialogs';
import { useBackControl } from './useBackControl';
import { useEndWithPage } from './useEndWithPage';
import { useTurn } from './useTurn';

interface AppModalProps extends Omit<ModalProps, 'onRequestClose'> {
  /** Name for screen readers, if the dialog has no heading. */
  name?: string;
  onRequestClose?: () => void;
}

/**
 * The insets for the content of dialogs. They are needed because a dialog's window extends behind
 * the phone's status and navigation bars.
 */
export const windowInsets = initialWindowMetrics?.insets ?? {
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
};

/**
 * The window of every dialog. Each time a dialog opens, it mounts a new window. Browsers show the
 * newest window on top, so the dialog that was opened last covers the others.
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
  useEffect(() => (visible ? countDialog() : undefined), [visible]);
  return (
    <Modal
      key={last.openings}
      visible={isShown}
      animationType={prefersReducedMotion() ? 'none' : animationType}
      onRequestClose={passOnBackPress}
      {...modal}
    >
      <DialogName name={name} />
      {/* On iOS, a closing dialog may already show the content of the next one. */}
      <AnnounceLater isDialog isCovered={!isShown}>
        {children}
      </AnnounceLater>
      {/* The dialog has its own `ToastHost`, because this window would hide the toasts of the
          screens below. */}
      {isShown && (
        <SafeAreaInsetsContext value={windowInsets}>
          <ToastHost position="top" />
        </SafeAreaInsetsContext>
      )}
    </Modal>
  );
}

/**
 * While a dialog is open, Android sends the back press only to the dialog's window. This function
 * emits it as `hardwareBackPress`, so that a sheet inside the dialog can close first.
 */
const passOnBackPress = () => DeviceEventEmitter.emit('hardwareBackPress');

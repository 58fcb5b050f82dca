import { type ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { ToastHost, toastHost, type ToastPosition, type ToastTransition } from './ToastHost';

interface ToastColors {
  infoToastBackgroundColor?: string;
  errorToastBackgroundColor?: string;
  infoToastTextColor?: string;
  errorToastTextColor?: string;
}

/** Lets a screen that is just closing or a keyboard that is just opening come to rest. */
const DELAY = 500;

let colors: ToastColors = {
  infoToastBackgroundColor: '#7b7988',
  errorToastBackgroundColor: '#d65656',
  infoToastTextColor: '#fff',
  errorToastTextColor: '#fff',
};

export const Toast = {
  /** The host is to be drawn after the screens, so that messages lie above them. */
  init(toastColors: ToastColors, position?: ToastPosition) {
    colors = toastColors;
    return <ToastHost position={position} />;
  },

  show(
    message: string,
    isError = false,
    duration?: number,
    renderCustomContent?: () => ReactNode,
    transitionConfig?: ToastTransition,
  ) {
    // It may be the server's own, and that one is not always the text that it should be.
    if (!message || typeof message !== 'string') return;
    setTimeout(() => {
      toastHost.show({
        message,
        position: Keyboard.isVisible() ? 'top' : undefined,
        backgroundColor: isError
          ? colors.errorToastBackgroundColor
          : colors.infoToastBackgroundColor,
        color: isError ? colors.errorToastTextColor : colors.infoToastTextColor,
        duration: duration || undefined,
        renderCustomContent,
        transitionConfig,
      });
    }, DELAY);
  },

  /** A message that is still to come is shown all the same. */
  hide() {
    toastHost.hide();
  },
};

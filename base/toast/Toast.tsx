import { type ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { ToastHost, toastHost, type ToastPosition, type ToastTransition } from './ToastHost';

interface ToastColors {
  infoToastBackgroundColor?: string;
  errorToastBackgroundColor?: string;
  infoToastTextColor?: string;
  errorToastTextColor?: string;
}

/**
 * Each message appears after this number of milliseconds, because a screen may still be closing or
 * the keyboard opening.
 */
const DELAY = 500;

let colors: ToastColors = {
  infoToastBackgroundColor: '#7b7988',
  errorToastBackgroundColor: '#d65656',
  infoToastTextColor: '#fff',
  errorToastTextColor: '#fff',
};

export const Toast = {
  /** Render the returned host after the screens, so that messages appear on top of them. */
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
    // The message may come from the server, which does not always send a text.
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

  /** Hides only the visible message. A message that is still delayed appears later. */
  hide() {
    toastHost.hide();
  },
};

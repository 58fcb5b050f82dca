import { type GestureResponderEvent } from 'react-native';

interface KeyPress {
  nativeEvent: { key: string; repeat?: boolean };
  preventDefault: () => void;
}

// Both are spread into views and touchables. React Native passes over them.

/** In the browser a touchable answers the space bar only where it is a plain button. */
export const pressedBySpace = (press?: (event: GestureResponderEvent) => void) => ({
  onKeyDownCapture(event: KeyPress & GestureResponderEvent) {
    if (event.nativeEvent.key !== ' ') return;
    event.preventDefault();
    if (!event.nativeEvent.repeat) press?.(event);
  },
});

/** In the browser a press outside a text field takes the focus away before it is a press. */
export const leavesFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};

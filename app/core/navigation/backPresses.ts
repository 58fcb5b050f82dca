import { BackHandler } from 'react-native';
import { eventChannel } from 'redux-saga';

/**
 * Returns a channel that emits when the guest presses Android's back button, so that a saga can
 * stop its work. While the channel is open, the button does nothing else.
 */
export const openBackPresses = () =>
  eventChannel<true>((emit) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      emit(true);
      return true;
    });
    return () => subscription.remove();
  });

import { BackHandler } from 'react-native';
import { eventChannel } from 'redux-saga';

/**
 * A channel for sagas that Android's back button can cancel. While it is open, the button does
 * nothing else.
 */
export const openBackPresses = () =>
  eventChannel<true>((emit) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      emit(true);
      return true;
    });
    return () => subscription.remove();
  });

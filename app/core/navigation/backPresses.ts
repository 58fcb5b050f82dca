import { BackHandler } from 'react-native';
import { eventChannel } from 'redux-saga';

/** For sagas that can be ended by Android's back button. It does nothing else while this is open. */
export const openBackPresses = () =>
  eventChannel<true>((emit) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      emit(true);
      return true;
    });
    return () => subscription.remove();
  });

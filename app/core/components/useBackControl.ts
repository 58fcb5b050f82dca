import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While a sheet or another layer is open, the phone's back button or gesture closes it. */
export function useBackControl(close: () => void, isOpen = true) {
  const goBack = useEffectEvent(() => {
    close();
    return true;
  });
  useEffect(() => {
    if (!isOpen) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => goBack());
    return () => subscription.remove();
  }, [isOpen]);
}

import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While a layer lies over the page, the phone's back control closes the layer. */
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

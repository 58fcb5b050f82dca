import { useEffect, useEffectEvent } from 'react';
import { BackHandler, View } from 'react-native';
import { type SheetDialogProps } from './sheet.types';

/** The content of a sheet, as screen readers and the phone's back control see it. */
export function SheetDialog({ onRequestClose, children }: SheetDialogProps) {
  const goBack = useEffectEvent(() => {
    onRequestClose();
    return true;
  });
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => goBack());
    return () => subscription.remove();
  }, []);

  return (
    <View accessibilityViewIsModal onAccessibilityEscape={onRequestClose}>
      {children}
    </View>
  );
}

import { View } from 'react-native';
import { type SheetDialogProps } from './sheet.types';
import { useBackControl } from './useBackControl';

/** The content of a sheet, as screen readers and the phone's back control see it. */
export function SheetDialog({ onRequestClose, children }: SheetDialogProps) {
  useBackControl(onRequestClose);

  return (
    <View accessibilityViewIsModal onAccessibilityEscape={onRequestClose}>
      {children}
    </View>
  );
}

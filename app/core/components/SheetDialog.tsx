import { View } from 'react-native';
import { type SheetDialogProps } from './sheet.types';
import { useBackControl } from './useBackControl';

/**
 * Wraps the content of a sheet: screen readers skip everything else, and the back button closes the
 * sheet.
 */
export function SheetDialog({ onRequestClose, children }: SheetDialogProps) {
  useBackControl(onRequestClose);

  return (
    <View accessibilityViewIsModal onAccessibilityEscape={onRequestClose}>
      {children}
    </View>
  );
}

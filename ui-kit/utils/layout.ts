import { Dimensions, LayoutAnimation, useWindowDimensions, type ViewStyle } from 'react-native';
import { Color } from '../theme/color';

export const shadowObj = {
  shadowColor: 'rgba(0,0,0,0.4)',
  shadowOffset: { width: 3, height: 3 },
  shadowOpacity: 0.2,
  shadowRadius: 6,
  elevation: 7,
} as const satisfies ViewStyle;

export const cardStyleObj = {
  backgroundColor: Color.WHITE,
  borderWidth: 0.5,
  borderColor: Color.LIGHT_PERIWINKLE,
  borderRadius: 12,
} as const satisfies ViewStyle;

/** Returns a style that limits the height of a dialog to this fraction of the window's height. */
export function dialogBoxStyle(fraction = 0.5) {
  return { flexGrow: 0, maxHeight: Dimensions.get('window').height * fraction };
}

/** Does the same as `dialogBoxStyle`, and updates the style when the guest rotates the phone. */
export function useDialogBoxStyle(fraction?: number) {
  useWindowDimensions();
  return dialogBoxStyle(fraction);
}

/** Animates the next change of the layout. */
export function animateLinearly() {
  LayoutAnimation.configureNext({ ...LayoutAnimation.Presets.linear, duration: 100 });
}

import { StyleSheet } from 'react-native';

export const FontFamily = 'Roboto';

const face = (name: string) => ({ fontFamily: `${FontFamily}-${name}` });

/** Font styles by font type. */
export const Specs = StyleSheet.create({
  light: face('Light'),
  regular: face('Regular'),
  medium: face('Medium'),
  semiBold: face('SemiBold'),
  bold: face('Bold'),
});

export type FontType = keyof typeof Specs;

export const FontWeightSpec: Partial<Record<string | number, { fontFamily: string }>> = {
  300: Specs.light,
  400: Specs.regular,
  500: Specs.medium,
  600: Specs.semiBold,
  700: Specs.bold,
};

import { ActivityIndicator } from 'react-native';
import { Color } from '#/lib/theme/color';
import { LoaderSize, type LoadingSpinnerProps } from './spinner.types';

export { LoaderSize };

const sizes = {
  [LoaderSize.EXTRA_SMALL]: 'small',
  [LoaderSize.SMALL]: 'small',
  [LoaderSize.MEDIUM]: 'large',
  [LoaderSize.LARGE]: 'large',
} as const;

export function LoadingSpinner({
  activeColor = Color.DARK_BLUE_GREY,
  size = LoaderSize.SMALL,
}: LoadingSpinnerProps) {
  return <ActivityIndicator accessibilityLabel="Loading" color={activeColor} size={sizes[size]} />;
}

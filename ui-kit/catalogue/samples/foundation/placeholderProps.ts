import { type ComponentProps } from 'react';
import { type LoadingPlaceholder } from '../../../feedback/LoadingPlaceholder';

export const placeholderProps: ComponentProps<typeof LoadingPlaceholder> = {
  width: 60,
  height: 20,
  radius: 2,
};

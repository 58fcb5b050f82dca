import { Shimmer } from '@tarvilo/ui-kit';
import { type ComponentProps } from 'react';
import { Color } from '#/lib/theme/color';

const grey = [Color.GREY_EE, Color.GREY_DD, Color.GREY_EE] as const;

type LoadingBandProps = Pick<ComponentProps<typeof Shimmer>, 'children' | 'colors' | 'style'>;

/** The band of light that moves over the grey blocks of a page while the page loads. */
export const LoadingBand = ({ colors = grey, ...rest }: LoadingBandProps) => (
  <Shimmer colors={colors} bandWidth={120} duration={700} delay={10} {...rest} />
);

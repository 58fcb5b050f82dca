import { Shimmer } from '@tarvilo/ui-kit';
import { type ComponentProps } from 'react';
import { Color } from '#/lib/theme/color';

const grey = [Color.GREY_EE, Color.GREY_DD, Color.GREY_EE] as const;

type LoadingBandProps = Pick<ComponentProps<typeof Shimmer>, 'children' | 'colors' | 'style'>;

/** The quick band of light over the blocks that stand for a page while it loads. */
export const LoadingBand = ({ colors = grey, ...rest }: LoadingBandProps) => (
  <Shimmer colors={colors} bandWidth={120} duration={700} delay={10} {...rest} />
);

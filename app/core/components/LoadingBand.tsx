import { Shimmer } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { Color } from '#/lib/theme/color';

const { GREY_DD, GREY_EE } = Color;

interface LoadingBandProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>;
}

/** The quick grey band over the blocks that stand for a page of the programme while it loads. */
export function LoadingBand(props: LoadingBandProps) {
  return (
    <Shimmer
      colors={[GREY_EE, GREY_DD, GREY_EE]}
      bandWidth={120}
      duration={700}
      delay={10}
      {...props}
    />
  );
}

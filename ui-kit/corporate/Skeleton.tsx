import { Fragment, type PropsWithChildren } from 'react';
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { Block, Shimmer, type BlockProps } from '../feedback/Shimmer';
import { Color } from '../theme/color';

/** Width, height, and the gap below. */
type SkeletonLine = [width: DimensionValue, height: number, gap?: number];

interface SkeletonProps extends PropsWithChildren {
  lines?: SkeletonLine[];
  style?: StyleProp<ViewStyle>;
}

/** Blocks in place of a card that is loading, with a light passing over them. Lines come last. */
export function Skeleton({ lines = [], style, children }: SkeletonProps) {
  return (
    <Shimmer style={style}>
      {children}
      {lines.map(([width, height, gap = 0], index) => (
        <Fragment key={index}>
          <SkeletonBlock width={width} height={height} />
          <View style={{ height: gap }} />
        </Fragment>
      ))}
    </Shimmer>
  );
}

/** One block of a skeleton that isn't a plain column of lines. */
export function SkeletonBlock(props: BlockProps) {
  return <Block color={Color.VERY_LIGHT_PINK_2} radius={0} {...props} />;
}

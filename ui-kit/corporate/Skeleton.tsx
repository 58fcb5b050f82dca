import { Fragment, type PropsWithChildren } from 'react';
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { Block, Shimmer, type BlockProps } from '../feedback/Shimmer';
import { Color } from '../theme/color';

/** Width and height of a grey block, and the gap below the block. */
type SkeletonLine = [width: DimensionValue, height: number, gap?: number];

interface SkeletonProps extends PropsWithChildren {
  lines?: SkeletonLine[];
  style?: StyleProp<ViewStyle>;
}

/**
 * Shows grey blocks in place of a card that is loading. The blocks of `lines` are below the
 * children.
 */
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

/**
 * One grey block. Use it if a skeleton needs more than the column of blocks that `lines` creates.
 */
export function SkeletonBlock(props: BlockProps) {
  return <Block color={Color.VERY_LIGHT_PINK_2} radius={0} {...props} />;
}

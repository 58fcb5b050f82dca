import { View } from 'react-native';
import { Block, Shimmer, type BlockProps, type ShimmerProps } from './Shimmer';

type LoadingPlaceholderProps = Pick<BlockProps, 'width' | 'height' | 'radius'> &
  Pick<ShimmerProps, 'style' | 'duration' | 'delay'>;

/** A block that is shown while a text or a button is still loading. */
export function LoadingPlaceholder({
  width,
  style,
  duration,
  delay,
  ...block
}: LoadingPlaceholderProps) {
  return (
    <View style={style}>
      <Shimmer bandWidth={60} duration={duration} delay={delay} style={{ width }}>
        <Block {...block} />
      </Shimmer>
    </View>
  );
}

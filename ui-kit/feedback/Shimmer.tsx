import { LinearGradient } from 'expo-linear-gradient';
import {
  createContext,
  useContext,
  useMemo,
  useRef,
  useState,
  type PropsWithChildren,
  type RefObject,
} from 'react';
import {
  StyleSheet,
  View,
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Color } from '../theme/color';
import { Sweep } from './Sweep';

interface Band {
  /** Colours of the band, from left to right, with six hexadecimal digits each. */
  colors: readonly [string, ...string[]];
  bandWidth: number;
  /**
   * `duration` is the time in milliseconds in which the band moves across once. `delay` is the
   * pause before each movement.
   */
  duration: number;
  delay: number;
}

interface Group extends Band {
  view: RefObject<View | null>;
  width: number;
}

const ShimmerContext = createContext<Group | undefined>(undefined);

export interface ShimmerProps extends PropsWithChildren<Partial<Band>> {
  style?: StyleProp<ViewStyle>;
}

/**
 * Moves a band of light over all `Block`s inside while their content loads. The band moves over all
 * of them at the same time.
 */
export function Shimmer({
  colors = silver,
  bandWidth = 100,
  duration = 1500,
  delay = 500,
  style,
  children,
}: ShimmerProps) {
  const view = useRef<View>(null);
  const [width, setWidth] = useState(0);
  const group = useMemo(
    () => ({ colors, bandWidth, duration, delay, view, width }),
    [colors, bandWidth, duration, delay, width],
  );
  return (
    <View ref={view} style={style} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      <ShimmerContext value={group}>{children}</ShimmerContext>
    </View>
  );
}

const silver = [Color.VERY_LIGHT_PINK, Color.WHITE, Color.VERY_LIGHT_PINK] as const;

/**
 * Adds a transparent colour at each end of the band. Otherwise the band would have hard edges on
 * blocks of another colour.
 */
const fadeEnds = (colors: Band['colors']) =>
  [`${colors[0]}00`, ...colors, `${colors.at(-1)}00`] as const;

export interface BlockProps {
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** A placeholder for content that is still loading. It must be inside a `Shimmer`. */
export function Block({
  width,
  height,
  radius = 2,
  color = Color.VERY_LIGHT_PINK,
  style,
}: BlockProps) {
  const block = useRef<View>(null);
  const [left, setLeft] = useState<number>();
  const group = useContext(ShimmerContext);

  function findPlace() {
    if (group?.view.current) block.current?.measureLayout(group.view.current, setLeft);
  }

  return (
    <View
      ref={block}
      onLayout={findPlace}
      style={[styles.block, { width, height, borderRadius: radius, backgroundColor: color }, style]}
    >
      {group && left !== undefined && (
        <Sweep
          from={-group.bandWidth - left}
          to={group.width - left}
          duration={group.duration}
          delay={group.delay}
          style={[styles.band, { width: group.bandWidth }]}
        >
          <LinearGradient
            colors={fadeEnds(group.colors)}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={StyleSheet.absoluteFill}
          />
        </Sweep>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { maxWidth: '100%', overflow: 'hidden' },
  band: { position: 'absolute', top: 0, bottom: 0, left: 0 },
});

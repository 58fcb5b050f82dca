import { type ComponentProps, type ReactElement, type ReactNode, useId } from 'react';
import { StyleSheet, type ColorValue, type ViewProps } from 'react-native';
import { Path, Svg } from 'react-native-svg';

interface Looks {
  stroke?: ColorValue;
  fill?: ColorValue;
  color?: ColorValue;
  strokeWidth?: number;
  size?: number;
  disabled?: unknown;
}

type Inputs = Looks & { width?: number; height?: number };

export type IconProps = ViewProps & { [Name in keyof Inputs]: Inputs[Name] | null };

export type Icon = (props: IconProps) => ReactElement;

interface Design {
  width?: number;
  height?: number;
  /** Props of the `Svg` element that replace the defaults of `icon`. */
  root?: { viewBox?: string; fill?: string };
  /**
   * Props that go to `draw` and not to the `Svg` element. Each has its default value here, which
   * can be undefined.
   */
  own?: Looks;
  /**
   * Draws the content. Elements that need an id must use `id`. It is different for each icon,
   * because ids are global in a web page.
   */
  draw: (looks: Looks, id: string) => ReactNode;
}

/** Creates an icon component. Props that are not in `own` go to the `Svg` element. */
export function icon({ width = 24, height = 24, root, own = {}, draw }: Design): Icon {
  return function Icon({ width: givenWidth, height: givenHeight, style, ...inputs }) {
    const id = useId();
    const looks: Record<string, unknown> = { ...own };
    const passedOn: Record<string, unknown> = {};
    for (const [name, value] of Object.entries(inputs)) {
      if (!(name in own)) passedOn[name] = value;
      else if (value != null) looks[name] = value;
    }

    return (
      <Svg
        width={givenWidth ?? width}
        height={givenHeight ?? height}
        viewBox={`0 0 ${width} ${height}`}
        fill="none"
        {...root}
        {...passedOn}
        style={[styles.icon, style]}
      >
        {draw(looks, id)}
      </Svg>
    );
  };
}

// Without this style, browsers would shrink an icon next to a long text.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });

/** The usual stroke of the icons: two units wide, with round ends and corners. */
export const Line = (props: ComponentProps<typeof Path>) => (
  <Path strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" {...props} />
);

/** An icon made of lines, in the colour of the `stroke` prop. */
export const lineIcon = (d: string, stroke: string, ignored?: Looks) =>
  icon({
    own: { stroke, ...ignored },
    draw: (looks) => <Line stroke={looks.stroke} d={d} />,
  });

/** An icon made of lines, in a fixed colour. */
export const fixedLineIcon = (d: string, stroke: string) =>
  icon({ draw: () => <Line stroke={stroke} d={d} /> });

/** An icon made of shapes, in the colour of the `fill` prop. */
export const filledIcon = (d: string, fill: string, size?: Pick<Design, 'width' | 'height'>) =>
  icon({
    ...size,
    own: { fill },
    draw: (looks) => <Path fill={looks.fill} fillRule="evenodd" d={d} />,
  });

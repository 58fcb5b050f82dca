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
  /** Differences from the usual root: a view box of the icon's size, and no fill. */
  root?: { viewBox?: string; fill?: string };
  /** Inputs that stay away from the root, with their defaults; undefined for one without effect. */
  own?: Looks;
  /** The id differs for each icon on screen, because ids are global in a web page. */
  draw: (looks: Looks, id: string) => ReactNode;
}

/** Makes an icon component. What is not an input of its own goes to the root and wins there. */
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

// Browsers shrink a drawing beside a long text, phones don't.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });

/** The stroke of the family: two units wide, with round ends and corners. */
export const Line = (props: ComponentProps<typeof Path>) => (
  <Path strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" {...props} />
);

/** Lines in the colour of the `stroke` input. */
export const lineIcon = (d: string, stroke: string, ignored?: Looks) =>
  icon({
    own: { stroke, ...ignored },
    draw: (looks) => <Line stroke={looks.stroke} d={d} />,
  });

/** Lines in a colour of their own, whatever the caller gives. */
export const fixedLineIcon = (d: string, stroke: string) =>
  icon({ draw: () => <Line stroke={stroke} d={d} /> });

/** Shapes in the colour of the `fill` input. */
export const filledIcon = (d: string, fill: string, size?: Pick<Design, 'width' | 'height'>) =>
  icon({
    ...size,
    own: { fill },
    draw: (looks) => <Path fill={looks.fill} fillRule="evenodd" d={d} />,
  });

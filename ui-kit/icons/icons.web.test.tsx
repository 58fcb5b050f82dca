/*
 * Checks the web rendering of the icons as a JSON tree. The table test compares the root and its
 * parts with expected sizes and colours. The last test puts two copies of the icons on one page to
 * find ids that clash or references that lead out of an icon.
 */
import { render } from '@testing-library/react-native';
import { type ReactTestRendererJSON } from 'react-test-renderer';
import { Color } from '../theme/color';
import { type Icon, type IconProps } from './icon';
import { Icons } from './index';

/**
 * Lists the descendants of a node in drawing order, a parent before its children, and drops text.
 */
const partsOf = (node: ReactTestRendererJSON): ReactTestRendererJSON[] =>
  (node.children ?? []).flatMap((child) =>
    typeof child === 'string' ? [] : [child, ...partsOf(child)],
  );

/**
 * Picks the props to compare. One that is missing becomes undefined, which `toEqual` treats like
 * an absent key, so the expected objects name only what must be set.
 */
const look = ({
  props: { width, height, viewBox, fill, stroke, strokeWidth },
}: ReactTestRendererJSON) => ({
  width,
  height,
  viewBox,
  fill,
  stroke,
  strokeWidth,
});

const root24 = { width: 24, height: 24, viewBox: '0 0 24 24', fill: 'none' };
const ring = { width: 19.2, height: 19.2, fill: Color.WHITE };
const line = { stroke: Color.DARK, strokeWidth: 2 };

test.each<[string, Icon, IconProps, object, object[]]>([
  [
    'null gives the default colour',
    Icons.RatingStar,
    { fill: null },
    root24,
    [{ fill: Color.TWILIGHT_BLUE }],
  ],
  [
    'a width does not change the height, and 0 is a width, too',
    Icons.ChevronDown,
    { width: 0 },
    { ...root24, width: 0 },
    [line],
  ],
  [
    'an ignored prop reaches neither the lines nor the `Svg` element',
    Icons.ChevronRight,
    { strokeWidth: 5 },
    root24,
    [line],
  ],
  [
    'a stroke width counts for every stroke',
    Icons.Trash,
    { strokeWidth: 1, stroke: 'red' },
    root24,
    Array(4).fill({ stroke: Color.PASTEL_RED, strokeWidth: 1 }),
  ],
  [
    'a fixed icon can be resized, but keeps its colour',
    Icons.PlusCircle,
    { width: 32, height: 32, stroke: 'red' },
    { ...root24, width: 32, height: 32, stroke: 'red' },
    [{ stroke: Color.WHITE, strokeWidth: 2 }],
  ],
  [
    'a badge keeps its colours whatever `fill` is',
    Icons.Hotel,
    { fill: 'red', disabled: 0 },
    { ...root24, fill: 'red' },
    [{ ...ring, stroke: Color.DODGER_BLUE }, { fill: Color.TWILIGHT_BLUE }],
  ],
  [
    'a disabled badge is grey on white',
    Icons.Hotel,
    { disabled: 'yes' },
    root24,
    [{ ...ring, stroke: Color.GREY_5 }, { fill: Color.GREY_5 }],
  ],
  [
    'without a view box the drawing keeps its size in a larger box',
    Icons.LoactionPin,
    { width: 16, height: 24, color: 'red' },
    { width: 16, height: 24, fill: 'none' },
    [{ fill: 'red' }],
  ],
])('%s', (_, Icon, props, root, parts) => {
  const svg = render(<Icon {...props} />).toJSON() as ReactTestRendererJSON;
  expect(look(svg)).toEqual(root);
  expect(partsOf(svg).map(look)).toEqual(parts);
});

test('with every icon twice on a page, each refers only to its own ids', () => {
  const all = Object.values<Icon>(Icons).map((Icon, index) => <Icon key={index} />);
  const page = render(
    <>
      {all}
      <>{all}</>
    </>,
  ).toJSON();

  // The underscore in the pattern limits the matches to generated ids, so a colour such as #A8A9AE
  // is not taken for a reference.
  const icons = (page as ReactTestRendererJSON[]).map((svg) => {
    const props = partsOf(svg).map((part) => part.props);
    return {
      ids: props.flatMap(({ id }) => id ?? []),
      references: JSON.stringify(props).match(/(?<=#)_\w+/g) ?? [],
    };
  });

  const ids = icons.flatMap((icon) => icon.ids);
  expect(new Set(ids).size).toBe(ids.length);
  // With two copies on the page, 8 means four icons with references. The number also matters for
  // the check below: if the pattern matched nothing, that check would pass on empty lists.
  expect(icons.filter((icon) => icon.references.length > 0)).toHaveLength(8);
  for (const { ids, references } of icons) expect(ids).toEqual(expect.arrayContaining(references));
});

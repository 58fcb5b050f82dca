import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactTestRendererJSON } from 'react-test-renderer';
import { DashedLine } from './DashedLine';
import { Separator } from './Separator';

const drawing = () => screen.toJSON() as ReactTestRendererJSON;

test.each([
  { height: 10, dashSize: 2, dashes: 3 },
  { height: 100, dashSize: 3, dashes: 17 },
  { height: 0, dashSize: 2, dashes: 0 },
  { height: 10, dashSize: 0, dashes: 0 },
])('a line $height high with dashes of $dashSize has $dashes', ({ height, dashSize, dashes }) => {
  render(<DashedLine dashSize={dashSize} dashWidth={1} dashColor="red" />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { height } } });
  expect(drawing().children ?? []).toHaveLength(dashes);
});

test('a separator hands its inputs to its box, and drops them without one', () => {
  const { rerender } = render(<Separator testID="line" />);
  expect(screen.queryByTestId('line')).toBeNull();

  rerender(<Separator testID="line" containerStyle={{ padding: 8 }} />);
  expect(screen.getByTestId('line')).toHaveStyle({ padding: 8 });
  expect(drawing().children).toHaveLength(1);
});

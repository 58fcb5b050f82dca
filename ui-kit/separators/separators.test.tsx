import { render, screen } from '@testing-library/react-native';
import { type ReactTestRendererJSON } from 'react-test-renderer';
import { DashedLine } from './DashedLine';
import { Separator } from './Separator';

const drawing = () => screen.toJSON() as ReactTestRendererJSON;

test('a dashed line needs dashes of some length', () => {
  const { rerender } = render(<DashedLine dashSize={0} dashWidth={1} dashColor="red" />);
  expect(drawing()).toBeNull();
  rerender(<DashedLine dashSize={3} dashWidth={1} dashColor="red" />);
  expect(drawing()).not.toBeNull();
});

test('a separator passes its props to its box, or ignores them if it has no box', () => {
  const { rerender } = render(<Separator testID="line" />);
  expect(screen.queryByTestId('line')).toBeNull();

  rerender(<Separator testID="line" containerStyle={{ padding: 8 }} />);
  expect(screen.getByTestId('line')).toHaveStyle({ padding: 8 });
  expect(drawing().children).toHaveLength(1);
});

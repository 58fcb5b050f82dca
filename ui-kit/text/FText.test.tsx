import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Color } from '../theme/color';
import { FText, type FTextProps } from './FText';

const looks: [string, FTextProps, { fontFamily?: string; color: string }][] = [
  ['nothing given', {}, { fontFamily: 'Roboto-Regular', color: Color.DARK }],
  ['a type', { type: 'medium' }, { fontFamily: 'Roboto-Medium', color: Color.DARK }],
  [
    'a weight overrides a type',
    { type: 'bold', weight: 400 },
    { fontFamily: 'Roboto-Regular', color: Color.DARK },
  ],
  ['a weight as text', { weight: '700' }, { fontFamily: 'Roboto-Bold', color: Color.DARK }],
  ['a weight without a font', { weight: 450, style: { color: 'red' } }, { color: 'red' }],
  [
    'the font family and the last colour in `style`',
    { style: [{ color: 'black', fontFamily: 'Rubik-Regular' }, null, { color: 'red' }] },
    { fontFamily: 'Rubik-Regular', color: 'red' },
  ],
  [
    '`greyedOut` overrides any colour',
    { greyedOut: true, style: { color: 'red' } },
    { fontFamily: 'Roboto-Regular', color: Color.BLUEY_GREY },
  ],
];

test.each(looks)('%s', (_, props, look) => {
  render(<FText {...props}>Pay now</FText>);
  const { fontFamily, color } = StyleSheet.flatten(screen.getByTestId('FText-Pay now').props.style);
  expect({ fontFamily, color }).toEqual(look);
});

test('the test id contains all parts of the text, unless the caller passes another one', () => {
  render(
    <>
      <FText>Room {2}</FText>
      <FText testID="total">₹500</FText>
    </>,
  );
  expect(screen.getByTestId('FText-Room ,2')).toBeTruthy();
  expect(screen.getByText('₹500')).toBe(screen.getByTestId('total'));
});

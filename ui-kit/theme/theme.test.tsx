import { renderHook } from '@testing-library/react-native';
import { convertOpacityPercentIntoHex } from './opacity';
import { getThemeColor, setTheme, useScheme, useStyles } from './scheme';

jest.mock('react-native/Libraries/Utilities/useColorScheme', () => ({
  __esModule: true,
  default: () => 'dark',
}));

test('the scheme is light on every device, until the override is removed', () => {
  const { result, rerender } = renderHook(() => ({ scheme: useScheme(), ...useStyles(String) }));
  expect(result.current).toEqual({ scheme: 'light', theme: 'light', Styles: 'light' });

  setTheme('');
  rerender({});
  expect(result.current).toEqual({ scheme: 'dark', theme: 'light', Styles: 'light' });
  setTheme('light');
});

test('a style sheet is created once per function, and passed on every render', () => {
  const receive = jest.fn();
  const factories = [jest.fn(() => ({ flex: 1 })), jest.fn(() => ({ flex: 2 }))] as const;
  const { rerender } = renderHook((create: () => object) => useStyles(create, receive), {
    initialProps: factories[0],
  });
  rerender(factories[0]);
  rerender(factories[1]);
  expect(factories.map((create) => create.mock.calls)).toEqual([[['light']], [['light']]]);
  expect(receive.mock.calls).toEqual([[{ flex: 1 }], [{ flex: 1 }], [{ flex: 2 }]]);
});

test.each([
  ['dark', '#121212'],
  ['light', '#FFFFFF'],
  ['DARK', '#FFFFFF'],
  [undefined, '#FFFFFF'],
])('the scheme %s has the colour %s', (scheme, color) => {
  expect(getThemeColor('#121212', '#FFFFFF', scheme)).toBe(color);
});

test('an opacity becomes two hexadecimal digits', () => {
  expect(['100%', '50%', '5%', '0%'].map(convertOpacityPercentIntoHex)).toEqual([
    'FF',
    '80',
    '0D',
    '00',
  ]);
  expect(() => convertOpacityPercentIntoHex('12%')).toThrow('Invalid opacity percentage');
});

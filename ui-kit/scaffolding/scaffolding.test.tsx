import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { type ReactTestRendererJSON } from 'react-test-renderer';
import { ChevronLeft } from '../icons/arrows';
import { Color } from '../theme/color';
import { ConsumerStackHeader } from './ConsumerStackHeader';
import { EmptyScreen } from './EmptyScreen';
import { SafeAreaHOC, type SafeAreaHOCProps } from './SafeAreaHOC';
import { StackHeader, type StackHeaderProps } from './StackHeader';

const phone = {
  frame: { x: 0, y: 0, width: 360, height: 800 },
  insets: { top: 30, bottom: 20, left: 0, right: 0 },
};

const styleOf = (node?: ReactTestRendererJSON | string) =>
  typeof node === 'object' ? StyleSheet.flatten(node.props['style']) : undefined;

test.each<[SafeAreaHOCProps, { page: string; bar: string; height: number }]>([
  [{}, { page: Color.WHITE, bar: Color.TWILIGHT_BLUE, height: 30 }],
  [{ disableTop: true }, { page: Color.WHITE, bar: Color.TWILIGHT_BLUE, height: 0 }],
  [{ barBackgroundColor: 'red' }, { page: 'red', bar: 'red', height: 30 }],
  [{ barBackgroundColor: '' }, { page: '', bar: Color.TWILIGHT_BLUE, height: 30 }],
])('the content starts below a coloured status bar: %j', (props, { page, bar, height }) => {
  render(
    <SafeAreaProvider initialMetrics={phone}>
      <SafeAreaHOC {...props}>
        <Text>Content</Text>
      </SafeAreaHOC>
    </SafeAreaProvider>,
  );
  const [screenView] = (screen.toJSON() as ReactTestRendererJSON).children ?? [];
  expect(styleOf(screenView)).toMatchObject({ backgroundColor: page, paddingTop: height });
  const [, strip] = (screenView as ReactTestRendererJSON).children ?? [];
  expect(styleOf(strip)).toMatchObject({ backgroundColor: bar, height });
});

const rating = <Text>4.5</Text>;

test.each<[string, StackHeaderProps, string[]]>([
  ['title and text', { title: 'Stay', subTitle: '2 nights' }, ['Stay', '2 nights']],
  ['title and element', { title: 'Stay', subTitle: rating }, ['Stay', '4.5']],
  ['title and number', { title: 'Stay', subTitle: 2 as never }, ['Stay']],
  ['no title', { subTitle: '2 nights', rightView: rating }, ['4.5']],
])('the header with %s', (_, props, texts) => {
  render(<StackHeader {...props} />);
  expect(screen.queryAllByText(/./).map((text) => text.props['children'])).toEqual(texts);
});

test.each([
  ['the kit', StackHeader],
  ['the guest app', ConsumerStackHeader],
])('the header of %s goes back, and has the default arrow for empty props', async (_, Header) => {
  const onBackClick = jest.fn();
  render(<Header title="Stay" onBackClick={onBackClick} iconSize={0} iconColor="" />);
  expect(screen.UNSAFE_getByType(ChevronLeft).props).toMatchObject({
    width: 24,
    height: 24,
    stroke: Color.WHITE,
  });

  await userEvent.press(screen.getByRole('button', { name: 'Go back' }));
  expect(onBackClick).toHaveBeenCalledTimes(1);
});

test('an empty screen always has a heading, and a button if there is a text for it', async () => {
  const onPress = jest.fn();
  const { rerender } = render(<EmptyScreen heading="" />);
  expect(screen.getByRole('heading', { name: 'Nothing on your itinerary' })).toBeVisible();
  expect(screen.queryByRole('button')).toBeNull();

  rerender(<EmptyScreen heading="No offers" btnText="Refresh" onPress={onPress} />);
  await userEvent.press(screen.getByRole('button', { name: 'Refresh' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

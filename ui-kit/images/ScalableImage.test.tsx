/*
 * Checks the arithmetic of `adjustSize` with plain numbers, then checks that a rendered picture
 * ignores a late answer about a source it no longer shows.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image as NativeImage } from 'react-native';
import { adjustSize, ScalableImage } from './ScalableImage';

// In the last case the width gives the factor 2, `maxWidth` lowers it to 1.5 and `maxHeight` to
// 0.75, so 450 by 300. A width of 0 counts as not given.
test.each([
  [{ width: 300 }, [300, 200]],
  [{ width: 300, height: 100 }, [150, 100]],
  [{ width: 0, height: 100 }, [150, 100]],
  [{}, [600, 400]],
  [{ maxWidth: 300 }, [300, 200]],
  [{ width: 1200, maxWidth: 900, maxHeight: 300 }, [450, 300]],
])('a picture of 600 by 400 within %j', (bounds, size) => {
  expect(Object.values(adjustSize({ width: 600, height: 400 }, bounds))).toEqual(size);
});

test('has the size of the current picture, even if the size of an earlier one arrives last', async () => {
  // Keeps the `resolve` of each request, so the test can answer them in reverse order.
  const answers: Record<string, (size: { width: number; height: number }) => void> = {};
  jest
    .spyOn(NativeImage, 'getSizeWithHeaders')
    .mockImplementation((uri) => new Promise((resolve) => (answers[uri] = resolve)));
  const onSize = jest.fn();
  const show = (uri: string) => <ScalableImage source={{ uri }} width={100} onSize={onSize} />;

  render(show('first.jpg'));
  screen.rerender(show('second.jpg'));
  expect(screen.root).toHaveStyle({ width: 0, height: 0 });

  await act(async () => answers['second.jpg']?.({ width: 200, height: 100 }));
  await act(async () => answers['first.jpg']?.({ width: 100, height: 900 }));
  expect(screen.root).toHaveStyle({ width: 100, height: 50 });
  expect(onSize.mock.calls).toEqual([[{ width: 100, height: 50 }]]);
});

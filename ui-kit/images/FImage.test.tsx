/*
 * Tests the source and headers that `FImage` passes on, the report after a failed load, and the
 * colour matrix for greyed-out pictures. The reporter and the referrer are set once, before the
 * tests, so the tests share one mock.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { setCrashLogger } from '../utils/crashLogger';
import { FImage } from './FImage';
import { grayImageMatrix } from './grayImageMatrix';
import { setPictureReferrer } from './pictureHeaders';
import { type FImageProps } from './types';

const recordError = jest.fn();
setCrashLogger({ recordError });
setPictureReferrer('https://www.hotels.example');

const picture = () => screen.getByTestId('picture');

// In the first row the `Cookie` of the caller must be gone, since `headers` is replaced and not
// merged.
test.each<[string, FImageProps['source'], object[]]>([
  [
    'the website as the only header of a remote picture',
    { uri: 'https://pictures.example/1.jpg', headers: { Cookie: 'mine' } },
    [
      {
        uri: 'https://pictures.example/1.jpg',
        headers: { Referer: 'https://www.hotels.example' },
      },
    ],
  ],
  [
    'no header for a picture of the app',
    require('../assets/images/flight_placeholder.svg'),
    [expect.not.objectContaining({ headers: expect.anything() })],
  ],
  ['nothing without a source', undefined, []],
])('asks for %s', (_, source, asked) => {
  render(<FImage testID="picture" source={source} />);
  expect(picture().props.source).toEqual(asked);
});

test('reports each picture that fails to load, even if the reporter fails, too', () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  render(<FImage testID="picture" source={{ uri: 'a.jpg' }} />);
  fireEvent(picture(), 'error', { nativeEvent: { error: 'Not found' } });
  expect(recordError).toHaveBeenCalledWith(new Error('Error loading image - a.jpg'));

  const fault = new Error('Not ready');
  // From here on the reporter throws. Its error must end in the log and not leave the error
  // handler.
  recordError.mockImplementation(() => {
    throw fault;
  });
  fireEvent(picture(), 'error', { nativeEvent: { error: 'Not found' } });
  expect(log).toHaveBeenCalledWith('Error recording crash', fault);
});

test.each([
  [false, [1, 0, 0, 1]],
  [true, [0.2126, 0.2126, 0.2126, 0.6]],
])('the colour matrix applied to red, greyed out: %s', (greyedOut, outcome) => {
  const matrix = grayImageMatrix(greyedOut);
  // The values are red, green, blue, alpha and a constant 1 for the offset column. The matrix has
  // five values in a row, so row 3 reads the indexes 15 to 19.
  const red = [1, 0, 0, 1, 1];
  const channels = [0, 1, 2, 3].map((row) =>
    red.reduce((sum, value, column) => sum + value * matrix[row * 5 + column]!, 0),
  );
  expect(channels).toEqual(outcome);
});

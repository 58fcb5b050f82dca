import { Toast } from '@tarvilo/base';
import { shareLink } from './shareSheet';

const link = 'https://www.tarvilo.in/hotels-in-goa/inn.html';
const refuseWith = (name: string) => () => Promise.reject(new DOMException('', name));

test.each([
  ['cannot share', undefined, [link]],
  ['refuses to share', refuseWith('NotAllowedError'), [link]],
  ['shares', () => Promise.resolve(), []],
  ['has its share sheet closed', refuseWith('AbortError'), []],
])('a browser that %s', async (_, share, copied) => {
  const writeText = jest.fn();
  Object.assign(navigator, { share, clipboard: { writeText } });
  const show = jest.spyOn(Toast, 'show').mockReset();
  await shareLink({ message: 'Look', link, title: 'Inn' });
  expect(writeText.mock.calls.flat()).toEqual(copied);
  expect(show).toHaveBeenCalledTimes(copied.length);
});

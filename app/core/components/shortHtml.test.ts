import { readShortHtml } from './shortHtml';

const read = (html: string) =>
  readShortHtml(html)?.map(({ text, isBold }) => (isBold ? `*${text}*` : text));

test.each([
  ["<b>Today's price</b> ends in", ["*Today's price*", ' ends in']],
  ['Save &#8377;500 &amp; more\n  <STRONG>today</STRONG>', ['Save ₹500 & more ', '*today*']],
  ['Bed & breakfast <br/> for two', ['Bed & breakfast\nfor two']],
])('%s is a short text', (html, pieces) => expect(read(html)).toEqual(pieces));

test.each(['<p>Two nights</p>', '<b style="color:red">Now</b>', 'Go &rarr;', '1 <br', '<broom>'])(
  '%s takes the full renderer',
  (html) => expect(read(html)).toBeUndefined(),
);

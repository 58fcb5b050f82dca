/*
 * Checks which HTML is simple enough to be split into plain and bold pieces, and which returns
 * undefined.
 */
import { readParagraphs, readShortHtml } from './shortHtml';

const read = (html: string) =>
  readShortHtml(html)?.map(({ text, isBold }) => (isBold ? `*${text}*` : text));

test.each([
  ["<b>Today's price</b> ends in", ["*Today's price*", ' ends in']],
  ['Save &#8377;500 &amp; more\n  <STRONG>today</STRONG>', ['Save ₹500 & more ', '*today*']],
  ['Bed & breakfast <br/> for two', ['Bed & breakfast\nfor two']],
])('%s needs no full renderer', (html, pieces) => expect(read(html)).toEqual(pieces));

// `<broom>` begins like `<br>`, but only an optional space and slash may stand between `br` and
// `>`. `1 <br` lacks the `>`.
test.each(['<p>Two nights</p>', '<b style="color:red">Now</b>', 'Go &rarr;', '1 <br', '<broom>'])(
  '%s needs the full renderer',
  (html) => expect(read(html)).toBeUndefined(),
);

test.each([
  ['<p>Until <b>30 September</b></p>\n<P> In four towns </P>', 2],
  ['<p>One</p><ul><li>Two</li></ul>', undefined],
  ['<p>One</p> Two', undefined],
  ['One <p>Two</p>', undefined],
])('%s has this many simple paragraphs: %s', (html, count) => {
  expect(readParagraphs(html)?.length).toBe(count);
});

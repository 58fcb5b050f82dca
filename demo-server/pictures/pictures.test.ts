import { drawPicture } from './index';

const kinds = [
  ...Array.from({ length: 20 }, (_, index) => `hotel/${index}/0.svg`),
  ...Array.from({ length: 8 }, (_, index) => `hotel/palm-court/${index}.svg`),
  ...[
    'kesarpur',
    'padmavihar',
    'tarangpur',
    'meghshikhar',
    'rangmahal',
    'madhuvanta',
    'somewhere',
  ].map((city) => `city/${city}.svg`),
  ...['tarvilo', 'tarvmont', 'other'].map((brand) => `brand/${brand}.svg`),
  ...['summer', 'members', 'weekend', 'hills'].map((banner) => `banner/${banner}.svg`),
  'poster/sign-up.svg',
  'poster/monsoon.svg',
  'card/monsoon.svg',
  'hero/first-stay.svg',
  'head/refer.svg',
  'map/17/93133/55110.svg',
  'icon/wifi.svg',
  'icon/unheard-of.svg',
];

/** Returns the first mistake in the markup, or undefined. */
function fault(markup: string): string | undefined {
  const open: string[] = [];
  const tag = /<(\/?)([a-zA-Z]+)((?: [\w:-]+="[^"<&]*")*) ?(\/?)>|([^<>&]+)/y;
  while (tag.lastIndex < markup.length) {
    const at = tag.lastIndex;
    const found = tag.exec(markup);
    if (!found) return `unreadable: ${markup.slice(at, at + 60)}`;
    const [, closing, name = '', attributes = '', empty] = found;
    const names = [...attributes.matchAll(/ ([\w:-]+)="/g)].map(([, key]) => key);
    if (new Set(names).size < names.length) return `attribute twice: ${found[0]}`;
    if (closing && open.pop() !== name) return `closed without start: ${name}`;
    if (name && !closing && !empty) open.push(name);
  }
  return open.length > 0 ? `left open: ${open.join()}` : undefined;
}

it.each(kinds)('draws %s as valid markup, the same each time', (path) => {
  const markup = drawPicture(path) ?? '';
  expect(markup).toMatch(/^<svg xmlns="http:\/\/www\.w3\.org\/2000\/svg"/);
  expect(fault(markup)).toBeUndefined();
  expect(markup).not.toMatch(/NaN|undefined|Infinity/);
  const paints = [...markup.matchAll(/url\(#(\w+)\)/g)].map(([, id]) => id);
  expect(paints.filter((id) => !markup.includes(`id="${id}"`))).toEqual([]);
  expect(drawPicture(path)).toBe(markup);
});

it('gives every hotel and each of its views a different picture', () => {
  const hotels = kinds.filter((path) => path.startsWith('hotel/'));
  expect(new Set(hotels.map(drawPicture)).size).toBe(hotels.length);
});

it.each([
  'hotel/%/1.svg',
  'city/%.svg',
  'brand/%.svg',
  'banner/%.svg',
  'icon/%.svg',
  'poster/%.svg',
  'card/%.svg',
])('keeps markup in a name out of %s', (pattern) => {
  const markup = drawPicture(pattern.replace('%', '"><script>&')) ?? '';
  expect(fault(markup)).toBeUndefined();
  expect(markup).not.toContain('script');
});

it.each(['', 'hotel/1.svg', 'hotel/1/x.svg', 'city/a/b.svg', 'city/pune.png', 'x/city/pune.svg'])(
  'returns undefined for the path "%s"',
  (path) => {
    expect(drawPicture(path)).toBeUndefined();
  },
);

it('draws a tick for an unknown icon, even if it is named like a built-in property', () => {
  const tick = drawPicture('icon/tick.svg');
  expect(drawPicture('icon/unheard-of.svg')).toBe(tick);
  expect(drawPicture('icon/constructor.svg')).toBe(tick);
  expect(drawPicture('icon/wifi.svg')).not.toBe(tick);
});

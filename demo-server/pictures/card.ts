import { drawBanner } from './banner';
import { posterWords } from './poster';

/** What of the banner is seen, and how far the picture keeps from its edge. */
const cards = {
  // Cards stand side by side without a gap, so the gap is part of the picture.
  card: { left: 400, width: 640, gap: 15, size: 60 },
  hero: { left: 120, width: 960, gap: 0, size: 72 },
};

const height = 480;

/** A deal in a list, or one that stands alone. */
export const drawCard = (kind: keyof typeof cards) => (name: string) => {
  const { left, width, gap, size } = cards[kind];
  const { title, line } = posterWords(name);
  const frame = `x="${gap}" y="${gap}" width="${width - 2 * gap}" height="${height - 2 * gap}"`;
  const scenery = drawBanner(name).replace(
    /^<svg [^>]*>/,
    `<svg width="${width}" height="${height}" viewBox="${left} 0 ${width} ${height}">`,
  );
  const words = (text: string, at: number, scale: number, weight: number) =>
    `<text x="${gap + 32}" y="${at}" font-family="Rubik,Roboto,sans-serif" ` +
    `font-size="${Math.round(size * scale)}" font-weight="${weight}" fill="#ffffff">${text}</text>`;
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
    `viewBox="0 0 ${width} ${height}"><defs>` +
    `<clipPath id="frame"><rect ${frame} rx="36"/></clipPath>` +
    '<linearGradient id="shade" x1="0" y1="0" x2="0" y2="1">' +
    '<stop offset="0.3" stop-color="#13224a" stop-opacity="0"/>' +
    '<stop offset="1" stop-color="#13224a" stop-opacity="0.9"/></linearGradient></defs>' +
    `<g clip-path="url(#frame)">${scenery}<rect ${frame} fill="url(#shade)"/>` +
    `${words(title, 378, 1, 700)}${words(line, 430, 0.6, 400)}</g></svg>`
  );
};

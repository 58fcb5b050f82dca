import { type Banner, findBanner } from './banners';
import { lettering, widthOf } from './lettering';
import { skies } from './mood';
import { hash, seededRandom } from './random';
import { box, group, picture } from './svg';
import { drawView } from './view';

/** The sizes in the app, on a phone that is 360 units wide. */
type Shape = {
  width: number;
  height: number;
  /** The font size of the title. Without a title size, the picture has no text. */
  title?: number;
  /**
   * The empty space on all sides of the picture. The picture needs it, because the app shows cards
   * without any space between them.
   */
  gap?: number;
  corners?: number;
  /** True if the app shows its own text over the right half. */
  isMirrored?: boolean;
};

const shapes = {
  strip: { width: 360, height: 75, title: 20 },
  usual: { width: 328, height: 92.5, title: 20 },
  low: { width: 328, height: 116.7, title: 22 },
  tile: { width: 360, height: 160, title: 26 },
  small: { width: 200, height: 120, title: 17 },
  hero: { width: 328, height: 164, title: 26, corners: 12 },
  card: { width: 148, height: 111, title: 15, gap: 3.5, corners: 8 },
  head: { width: 360, height: 138, isMirrored: true },
  plain: { width: 236, height: 132 },
} satisfies Record<string, Shape>;

/** Banners are drawn this many times larger than the app shows them. */
const detail = 3;
const [light, dark] = ['#ffffff', '#1b2a52'];

/** Draws a banner in its own shape, or in the shape `other`. */
export const drawBanner = (other?: keyof typeof shapes) => (name: string) => {
  const banner = findBanner(name);
  const shape: Shape = shapes[other ?? banner.shape];
  const [width, height] = [shape.width * detail, Math.round(shape.height * detail)];
  const edge = (shape.gap ?? 0) * detail;
  const inner = { width: width - 2 * edge, height: height - 2 * edge };
  return picture(width, height, (paints) => {
    const random = seededRandom(`banner ${name}`);
    const stage = { paints, random, mood: skies[banner.sky], variant: hash(name) >>> 8 };
    const { words, ...lines } = layOut(banner, shape, inner);
    const drawing = drawView(stage, banner, { ...inner, ...lines }) + words;
    if (shape.isMirrored) return group(drawing, `transform="matrix(-1 0 0 1 ${width} 0)"`);
    if (!shape.corners) return drawing;
    const frame = box(0, 0, inner.width, inner.height, light, `rx="${shape.corners * detail}"`);
    return (
      `<clipPath id="frame">${frame}</clipPath>` +
      group(drawing, `clip-path="url(#frame)" transform="translate(${edge} ${edge})"`)
    );
  });
};

/** Puts the text next to the landmark, or below it if the picture is narrow. */
function layOut(
  { title, line, sky }: Banner,
  shape: Shape,
  { width, height }: { width: number; height: number },
) {
  const large = (shape.title ?? 0) * detail;
  const small = large * 0.65;
  const write = (x: number, y: number, ink: string) =>
    large === 0
      ? ''
      : lettering(title, x, y, large, ink, 'bold') +
        lettering(line, x, y + large * 0.86, small, ink);

  if (shape.width < 300) {
    const ground = Math.round(height * (large ? 0.58 : 0.82));
    return { ground, words: write(30, Math.round((ground + height) / 2), light) };
  }
  const isDark = ['rose', 'blue', 'rain'].includes(sky);
  const end = 54 + Math.max(widthOf(title, large, 'bold'), widthOf(line, small));
  return {
    ground: Math.round(height * 0.82),
    calm: Math.round(Math.max(end + 36, width * 0.54)),
    words: write(54, Math.round(height * 0.47), isDark ? light : dark),
  };
}

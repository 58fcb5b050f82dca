import { drawBanner } from './banner';
import { drawBrand } from './brand';
import { drawCity } from './city';
import { drawHotel, turnOf } from './hotels/hotel';
import { drawIcon } from './icon';
import { drawMapTile } from './map/tile';
import { drawRoom } from './rooms/room';

const drawings: Record<string, (name: string) => string> = {
  city: drawCity,
  brand: drawBrand,
  banner: drawBanner('plain'),
  head: drawBanner('head'),
  icon: drawIcon,
  poster: drawBanner(),
  card: drawBanner('card'),
  hero: drawBanner('hero'),
};

/** The SVG of a path such as `hotel/12/0.svg`. The same path always gives the same picture. */
export function drawPicture(path: string): string | undefined {
  const [, hotel, view] = /^hotel\/([^/]+)\/(\d{1,6})\.svg$/.exec(path) ?? [];
  if (hotel !== undefined) {
    return Number(view) === 0 ? drawHotel(hotel) : drawRoom(hotel, turnOf(hotel), Number(view));
  }
  const tile = /^map\/(\d{1,2})\/(\d{1,7})\/(\d{1,7})\.svg$/.exec(path);
  if (tile) return drawMapTile(Number(tile[1]), Number(tile[2]), Number(tile[3]));
  const [, kind = '', name = ''] = /^([a-z]+)\/([^/]+)\.svg$/.exec(path) ?? [];
  return Object.hasOwn(drawings, kind) ? drawings[kind]?.(name) : undefined;
}

import { type PropertyDetailsData } from '#/state/property/types';

export const HEADER_HEIGHT = 56;
/** Includes the gap below the picture. */
export const PICTURE_HEIGHT = 192 + 16;

/** A picture or, if `url` is missing, the heading of a category. */
export interface GalleryRow {
  id: string;
  title: string;
  url?: string;
  countImage: number;
  /**
   * Distance from the top of the list. With it, the list can scroll far without rendering all rows
   * on the way.
   */
  offset: number;
  length: number;
}

export function getGalleryRows(images: PropertyDetailsData['images'] = {}): GalleryRow[] {
  let end = 0;
  const place = (length: number) => {
    const offset = end;
    end += length;
    return { offset, length };
  };
  return Object.entries(images).flatMap(([title, { baseUrl, images: pictures }]) => {
    const category = { title, countImage: pictures.length };
    return [
      { ...category, id: title, ...place(HEADER_HEIGHT) },
      ...pictures.map(({ url }, index) => ({
        ...category,
        id: `${title}${index}`,
        url: baseUrl + url,
        ...place(PICTURE_HEIGHT),
      })),
    ];
  });
}

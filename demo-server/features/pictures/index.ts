import { ApiError } from '../../http/reply';
import { get } from '../../http/router';
import { drawPicture } from '../../pictures';
import { type Feature } from '../feature';

export const pictures: Feature = () => [
  get('/pictures/*path', ({ params }) => {
    // SVG fits every size, so ignore the size that the app asks for.
    const path = (params['path'] ?? '').replace(/:w-\d+$/, '');
    const drawing = drawPicture(path);
    if (drawing === undefined) throw new ApiError(404, `There is no picture "${path}".`);
    return {
      status: 200,
      headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=86400' },
      body: drawing,
    };
  }),
];

const { Buffer } = require('node:buffer');
const { unstable_transformerPath: transformerPath } = require('@expo/metro-config');
const worker = require(transformerPath);

/** In bytes. Icons are smaller than this. Pictures that fill a part of a page are larger. */
const LARGEST = 1000;

/**
 * Puts small SVG files into the browser's script. Each would otherwise need its own request, and
 * appear after the text next to it.
 */
function transform(config, root, name, data, options) {
  const isSmall = options.type === 'asset' && name.endsWith('.svg') && data.length < LARGEST;
  if (options.platform !== 'web' || !isSmall) {
    return worker.transform(config, root, name, data, options);
  }
  const uri = `data:image/svg+xml,${encode(data.toString())}`;
  const script = Buffer.from(`module.exports = ${JSON.stringify({ uri })};`);
  return worker.transform(config, root, name, script, { ...options, type: 'module' });
}

/**
 * Encodes only the characters that would end the URL or the style that contains it. All other
 * characters remain, so that the text compresses well.
 */
const encode = (drawing) =>
  drawing
    .replace(/\s+/g, ' ')
    .replace(/"/g, "'")
    .replace(/[%#<>]/g, encodeURIComponent);

module.exports = { ...worker, transform };

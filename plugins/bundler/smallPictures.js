const { Buffer } = require('node:buffer');
const { unstable_transformerPath: transformerPath } = require('@expo/metro-config');
const worker = require(transformerPath);

/** In bytes. Icons are smaller, and drawings that fill a part of a page larger. */
const LARGEST = 1000;

/**
 * In browser builds small drawings travel in the script that shows them. As files of their own they
 * come after their text, each by a request.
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

/** Only what would end the address, or a style that holds it, so that the text still packs well. */
const encode = (drawing) =>
  drawing
    .replace(/\s+/g, ' ')
    .replace(/"/g, "'")
    .replace(/[%#<>]/g, encodeURIComponent);

module.exports = { ...worker, transform };

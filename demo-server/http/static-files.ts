import { readFile, realpath, stat } from 'node:fs/promises';
import { type IncomingMessage, type ServerResponse } from 'node:http';
import { extname, join, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const contentTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.webmanifest': 'application/manifest+json',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};
const alreadyPacked = new Set(['.gif', '.jpg', '.png', '.webp', '.woff', '.woff2']);

const encodings = {
  br: (content: Buffer) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: promisify<Buffer, Buffer>(gzip),
};
type Encoding = keyof typeof encodings;

/** Serves a browser build: its files, and `index.html` for every address of a page. */
export function createStaticFiles(folder: string) {
  /**
   * The compressed files. The server keeps them, because compressing the app's script takes longer
   * than sending it.
   */
  const packed = new Map<string, Promise<Buffer>>();

  const read = async (file: string, encoding?: Encoding): Promise<Buffer> => {
    if (!encoding) return readFile(file);
    const { mtimeMs } = await stat(file);
    const key = `${file} ${mtimeMs} ${encoding}`;
    const content = packed.get(key) ?? readFile(file).then(encodings[encoding]);
    packed.set(key, content);
    return content;
  };

  return {
    async handle(request: IncomingMessage, response: ServerResponse): Promise<boolean> {
      const [path = '/'] = (request.url ?? '/').split('?');
      // The address of a hotel's page ends in ".html", like a file. So also check whether the
      // browser asks for a page.
      const isPage = extname(path) === '' || request.headers.accept?.includes('text/html');
      const file =
        (await findFile(folder, path)) ??
        (isPage ? await findFile(folder, '/index.html') : undefined);
      if (file === undefined) {
        response.writeHead(404, { 'Content-Type': 'text/plain' }).end('Not found');
        return true;
      }

      const type = extname(file);
      const encoding = alreadyPacked.has(type) ? undefined : acceptedEncoding(request);
      const content = await read(file, encoding);
      response.writeHead(200, {
        'Content-Type': contentTypes[type] ?? 'application/octet-stream',
        'Content-Length': content.length,
        'Cache-Control': isHashed(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
        Vary: 'Accept-Encoding',
        ...(encoding && { 'Content-Encoding': encoding }),
      });
      response.end(request.method === 'HEAD' ? undefined : content);
      return true;
    },
  };
}

/**
 * Finds the file at this path. Returns undefined if the path leads out of the folder, through ".."
 * or through a symbolic link.
 */
async function findFile(folder: string, path: string): Promise<string | undefined> {
  try {
    const root = await realpath(folder);
    const file = await realpath(join(root, decodeURIComponent(path)));
    const isInside = file.startsWith(root + sep);
    return isInside && (await stat(file)).isFile() ? file : undefined;
  } catch {
    return undefined;
  }
}

/** The bundler adds a hash of the content to these file names. */
const isHashed = (path: string) => /^\/_expo\/static\/.*-[0-9a-f]{32}\.\w+$/.test(path);

function acceptedEncoding({ headers }: IncomingMessage): Encoding | undefined {
  const accepted = String(headers['accept-encoding'] ?? '');
  return (['br', 'gzip'] as const).find((encoding) =>
    new RegExp(`\\b${encoding}\\b(?!\\s*;\\s*q=0(\\.0+)?\\s*(,|$))`).test(accepted),
  );
}

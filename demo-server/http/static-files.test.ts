import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { get, type IncomingMessage } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { listenOnFreePort } from './listen';
import { createStaticFiles } from './static-files';

const script = '/_expo/static/js/web/index-0123456789abcdef0123456789abcdef.js';
const folder = mkdtempSync(join(tmpdir(), 'browser-build-'));
let server: Awaited<ReturnType<typeof listenOnFreePort>>;

beforeAll(async () => {
  const build = join(folder, 'dist');
  mkdirSync(join(build, '_expo/static/js/web'), { recursive: true });
  writeFileSync(join(build, 'index.html'), 'the app');
  writeFileSync(join(build, script), 'run();');
  writeFileSync(join(folder, 'secret.txt'), 'secret');
  mkdirSync(join(folder, 'dist-old'));
  writeFileSync(join(folder, 'dist-old/secret.txt'), 'secret');
  symlinkSync(join(folder, 'secret.txt'), join(build, 'link.txt'));
  server = await listenOnFreePort(createStaticFiles(build));
});
afterAll(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
});

/** Sends the path unchanged. `fetch` would remove ".." from it. */
async function ask(path: string, headers = {}) {
  const response = await new Promise<IncomingMessage>((resolve, reject) => {
    const { hostname, port } = new URL(server.address);
    get({ hostname, port, path, headers }, resolve).on('error', reject);
  });
  return { status: response.statusCode, headers: response.headers, body: await text(response) };
}

test.each([
  ['/', 200, 'the app'],
  ['/hotels-in-madhuvanta?guests=2', 200, 'the app'],
  [script, 200, 'run();'],
  ['/missing.js', 404, 'Not found'],
  ['/../secret.txt', 404, 'Not found'],
  ['/%2e%2e%2fsecret.txt', 404, 'Not found'],
  ['/../dist-old/secret.txt', 404, 'Not found'],
  ['/link.txt', 404, 'Not found'],
  ['/%00.txt', 404, 'Not found'],
  ['/%zz.txt', 404, 'Not found'],
])('%s gives %i', async (path, status, body) => {
  expect(await ask(path)).toMatchObject({ status, body });
});

test('hashed files are cached for ever and compressed on request, the page is checked each time', async () => {
  const packed = await ask(script, { 'Accept-Encoding': 'gzip;q=1.0, br;q=0' });
  expect(packed.headers).toMatchObject({
    'content-encoding': 'gzip',
    'content-type': 'text/javascript; charset=utf-8',
    'cache-control': expect.stringContaining('immutable'),
  });
  expect((await ask('/')).headers).toMatchObject({ 'cache-control': 'no-cache' });
});

/*
 * Starts the demo server and the browser build on one port. The arguments are checked before
 * anything listens, and each request goes to the demo server first and to the static files only if
 * it was not answered.
 */
import { existsSync } from 'node:fs';
import { createServer } from 'node:http';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { createDemoServer } from '.';
import { createStaticFiles } from './http/static-files';

const usage = 'Usage: tsx demo-server/serve.ts [folder] [--port number]';

function readArguments(): { folder: string; port: number } {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: { port: { type: 'string', default: '4010' } },
  });
  // Text that is no number becomes NaN, which the check for an integer refuses.
  const port = Number(values.port);
  if (positionals.length > 1 || !Number.isInteger(port) || port < 0 || port > 65535) {
    throw new Error(usage);
  }
  const [folder = 'dist'] = positionals;
  if (!existsSync(join(folder, 'index.html'))) {
    throw new Error(`There is no browser build in "${folder}". Make one with "npm run build".`);
  }
  return { folder, port };
}

function serve({ folder, port }: { folder: string; port: number }) {
  const demoServer = createDemoServer();
  const files = createStaticFiles(folder);
  const server = createServer((request, response) => {
    demoServer
      .handle(request, response)
      .then((answered) => answered || files.handle(request, response))
      .catch((error: unknown) => {
        console.error(`${request.method} ${request.url} failed:`, error);
        // Part of the answer may already have been sent, so the connection is closed instead of
        // starting an error page.
        response.destroy();
      });
  });
  // A port that is in use is reported by this event, after `serve` has returned, so the `try`
  // below cannot catch it.
  server.on('error', ({ message }) => fail(message));
  server.listen(port, () => {
    // With port 0 the system picks a free port, which is known only now.
    const address = server.address();
    const used = typeof address === 'object' && address ? address.port : port;
    console.log(`The app is at http://localhost:${used}`);
    console.log(`Steer its demo server at http://localhost:${used}/demo/control`);
  });
}

function fail(message: string) {
  console.error(message);
  process.exitCode = 1;
}

try {
  serve(readArguments());
} catch (error) {
  fail(error instanceof Error ? error.message : usage);
}

import { createDemoServer } from '../demo-server';
import { listenOnFreePort } from '../demo-server/http/listen';
import { createStaticFiles } from '../demo-server/http/static-files';

/** Serves an exported build with its own demo server, on a free port. */
export async function serveBuild(folder: string) {
  /** The lines that the demo server logs. Tests read the one-time passwords from them. */
  const lines: string[] = [];
  const demoServer = createDemoServer({ log: (line) => lines.push(line) });
  const files = createStaticFiles(folder);
  const running = await listenOnFreePort({
    handle: async (request, response) =>
      (await demoServer.handle(request, response)) || files.handle(request, response),
  });
  return { ...running, lines };
}

import { createDemoServer } from '../demo-server';
import { listenOnFreePort } from '../demo-server/http/listen';
import { createStaticFiles } from '../demo-server/http/static-files';

/** An exported build with a demo server of its own, on a free port. */
export async function serveBuild(folder: string) {
  /** What the demo server prints. One-time passwords stand nowhere else. */
  const lines: string[] = [];
  const demoServer = createDemoServer({ log: (line) => lines.push(line) });
  const files = createStaticFiles(folder);
  const running = await listenOnFreePort({
    handle: async (request, response) =>
      (await demoServer.handle(request, response)) || files.handle(request, response),
  });
  return { ...running, lines };
}

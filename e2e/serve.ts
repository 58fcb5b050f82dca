import { createDemoServer } from '../demo-server';
import { listenOnFreePort } from '../demo-server/http/listen';
import { createStaticFiles } from '../demo-server/http/static-files';

/** An exported build with a demo server of its own, on a free port. */
export function serveBuild(folder: string) {
  const demoServer = createDemoServer({ log: () => {} });
  const files = createStaticFiles(folder);
  return listenOnFreePort({
    handle: async (request, response) =>
      (await demoServer.handle(request, response)) || files.handle(request, response),
  });
}

import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { type AddressInfo } from 'node:net';

type Answers = {
  handle(request: IncomingMessage, response: ServerResponse): Promise<boolean>;
};

/** Serves the API alone, for tests. Give the address to the app and close it at the end. */
export async function listenOnFreePort(
  demoServer: Answers,
): Promise<{ address: string; close: () => Promise<void> }> {
  const server = createServer(async (request, response) => {
    if (await demoServer.handle(request, response)) return;
    response.writeHead(404).end();
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    address: `http://127.0.0.1:${port}`,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        // Kept-alive connections and calls that are never answered would hold the test open.
        server.closeAllConnections();
      }),
  };
}

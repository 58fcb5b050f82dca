import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { type AddressInfo } from 'node:net';

type Answers = {
  handle(request: IncomingMessage, response: ServerResponse): Promise<boolean>;
};

/** Serves only the API, for tests. Pass `address` to the app, and call `close` at the end. */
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
        // Close all connections, because open ones would keep the test running.
        server.closeAllConnections();
      }),
  };
}

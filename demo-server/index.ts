import { type IncomingMessage, type ServerResponse } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';
import { features } from './features';
import { crossOriginHeaders, preflightHeaders } from './http/cross-origin';
import { damage } from './http/damage';
import { demandHeader } from './http/fields';
import { ApiError, failure, type Reply } from './http/reply';
import { readRequest } from './http/request';
import { findRoute, type Found } from './http/router';
import { createState, type Surroundings } from './state';

export { listenOnFreePort } from './http/listen';

export type DemoServer = {
  /**
   * Answers a request to the demo server, and resolves to true. Resolves to false if the address
   * belongs to something else: then the caller must answer.
   */
  handle(request: IncomingMessage, response: ServerResponse): Promise<boolean>;
};

/**
 * Addresses in these folders are never pages of the app. So if the server does not have the
 * address, it answers 404 and not with the app.
 */
const ownFolders = /^\/(consumer|mapi|api|payment|pictures|demo)\//;

/** Requests to the chain's server, which must contain its "tenant-token" header. */
const chainFolders = /^\/(consumer|mapi|payment)\//;

/** Logs contain text from requests, and control characters in it could change the terminal. */
const printable = (line: string) => line.replace(/\p{C}/gu, '\uFFFD');

export function createDemoServer({
  log = console.log,
  ...options
}: Partial<Surroundings> = {}): DemoServer {
  const surroundings: Surroundings = {
    now: () => new Date(),
    log: (line) => log(printable(line)),
    bookingPassword: process.env['DEMO_BOOKING_PASSWORD'] ?? '123456',
    gatewaySecret: process.env['DEMO_GATEWAY_SECRET'] ?? 'demo-gateway',
    ...options,
  };

  const start = () => {
    const state = createState(surroundings, () => {
      running = start();
    });
    return { steering: state.steering, routes: features.flatMap((feature) => feature(state)) };
  };
  let running = start();

  const answer = async (request: IncomingMessage, found: Found, query: string): Promise<Reply> => {
    try {
      const call = await readRequest(request, found.params, query);
      if (chainFolders.test(found.path)) demandHeader(call, 'tenant-token');
      return await found.handle(call);
    } catch (error) {
      if (error instanceof ApiError) return failure(error.status, error.message);
      surroundings.log(`[demo server] ${request.method} ${found.path} failed: ${String(error)}`);
      return failure(500, 'Something went wrong on our side.');
    }
  };

  return {
    async handle(request, response) {
      const { method = 'GET', url = '/' } = request;
      const [path = '/', ...query] = url.split('?');
      const found = findRoute(running.routes, method, path);
      if (!found && !ownFolders.test(path)) return false;

      const shared = crossOriginHeaders(request);
      if (method === 'OPTIONS') {
        response.writeHead(204, { ...shared, ...preflightHeaders }).end();
        return true;
      }

      const effect = running.steering.apply(url);
      if (effect.milliseconds > 0) await sleep(effect.milliseconds, undefined, { ref: false });
      if (effect.silence === 'cut') request.socket.destroy();
      if (effect.silence) return true;

      let reply =
        effect.reply ??
        (found
          ? await answer(request, found, query.join('?'))
          : failure(404, `There is nothing at ${method} ${path}.`));
      if (effect.damage !== undefined) {
        const damaged = damage(reply, `${effect.damage} ${method} ${path}`);
        surroundings.log(`[demo server] Damaged ${method} ${path}: ${damaged.report}`);
        reply = damaged.reply;
      }
      if (effect.isReplyLost) {
        request.socket.destroy();
        return true;
      }
      response.writeHead(reply.status, { ...reply.headers, ...shared, ...effect.headers });
      response.end(reply.body);
      return true;
    },
  };
}

import { type IncomingHttpHeaders, type IncomingMessage } from 'node:http';

const developmentOrigin =
  /^https?:\/\/(localhost|127(\.\d+){3}|10(\.\d+){3}|192\.168(\.\d+){2}|172\.(1[6-9]|2\d|3[01])(\.\d+){2}|\[::1\])(:\d+)?$/;

/**
 * The browser build may come from another port, or from another machine in the local network. Pages
 * from anywhere else get no access to the session.
 */
export function crossOriginHeaders(request: IncomingMessage): Record<string, string> {
  const { origin } = request.headers;
  if (origin === undefined || !developmentOrigin.test(origin)) return {};
  return {
    'Access-Control-Allow-Origin': origin,
    'Access-Control-Allow-Credentials': 'true',
    'Access-Control-Expose-Headers': 'force-upgrade, soft-upgrade, soft-upgrade-msg, recaptcha_key',
    Vary: 'Origin',
  };
}

/**
 * True for pages of this server. Also true for callers that are not web pages, because they send no
 * origin.
 */
export const isOwn = ({ origin, host }: IncomingHttpHeaders): boolean =>
  origin === undefined || [`http://${host}`, `https://${host}`].includes(origin);

export const isForeign = (headers: IncomingHttpHeaders): boolean =>
  !isOwn(headers) && !developmentOrigin.test(headers.origin ?? '');

export const preflightHeaders = {
  'Access-Control-Allow-Methods': 'GET, POST, DELETE',
  'Access-Control-Allow-Headers': [
    'Content-Type',
    'Connection',
    'Cache-Control',
    'tenant-token',
    'User-Agent',
    'Tarv-App-Version',
    'cleverTapId',
    'X-Goog-Api-Key',
    'X-Goog-FieldMask',
  ].join(', '),
  'Access-Control-Max-Age': '600',
};

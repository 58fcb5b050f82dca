import { answerOnce } from './answer-once';
import { type Reply } from './reply';
import { type ApiRequest } from './request';

export type Handler = (request: ApiRequest) => Reply | Promise<Reply>;

export type Route = { method: string; pattern: RegExp; handle: Handler };

/**
 * The parts of a path: ":os" matches "android" or "ios". Any other ":name" matches one segment.
 * "*name" matches the rest of the path.
 */
const route =
  (method: string, wrap = (handle: Handler) => handle) =>
  (path: string, handle: Handler): Route => ({
    method,
    pattern: toPattern(path),
    handle: wrap(handle),
  });

export const get = route('GET');
export const post = route('POST');

// For requests that must not run twice.
export const getOnce = route('GET', answerOnce);
export const postOnce = route('POST', answerOnce);
export const deleteOnce = route('DELETE', answerOnce);

export const mapi = (path: string) => `/mapi/:os/${path}`;
export const v1 = (path: string) => `/consumer/v1/:os/${path}`;
export const v3 = (path: string) => `/consumer/v3/:os/${path}`;
export const v4 = (path: string) => `/consumer/v4/:os/${path}`;

function toPattern(path: string): RegExp {
  const segments = path.split('/').map((segment) => {
    if (segment === ':os') return '(?<os>android|ios)';
    if (segment.startsWith(':')) return `(?<${segment.slice(1)}>[^/]+)`;
    if (segment.startsWith('*')) return `(?<${segment.slice(1)}>.+)`;
    return segment.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  });
  return new RegExp(`^${segments.join('/')}$`);
}

export type Found = { path: string; handle: Handler; params: Record<string, string> };

export function findRoute(routes: Route[], method: string, path: string): Found | undefined {
  for (const { method: own, pattern, handle } of routes) {
    const match = own === method ? pattern.exec(path) : null;
    if (match) return { path, handle, params: decodeAll(match.groups ?? {}) };
  }
  return undefined;
}

function decodeAll(params: Record<string, string>): Record<string, string> {
  return Object.fromEntries(Object.entries(params).map(([name, text]) => [name, decode(text)]));
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

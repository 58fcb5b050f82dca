import { type IncomingHttpHeaders, type IncomingMessage } from 'node:http';
import { ApiError } from './reply';

export type ApiRequest = {
  /** The named parts of the path, decoded. */
  params: Record<string, string>;
  query: URLSearchParams;
  /** The JSON object in the body, or an empty one. */
  body: Record<string, unknown>;
  headers: IncomingHttpHeaders;
  cookies: Record<string, string>;
  /**
   * The address under which the caller reaches this server. Pictures need it, because a phone
   * cannot load them from "localhost".
   */
  address: string;
};

const largestBody = 1024 * 1024;

export async function readRequest(
  request: IncomingMessage,
  params: Record<string, string>,
  query: string,
): Promise<ApiRequest> {
  return {
    params,
    query: new URLSearchParams(query),
    body: parseBody(await readBody(request)),
    headers: request.headers,
    cookies: parseCookies(request.headers.cookie ?? ''),
    address: `http://${request.headers.host ?? 'localhost'}`,
  };
}

async function readBody(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    // Read the body to its end, even if it is too long. Otherwise a caller that is still sending
    // would not get the answer.
    if (size <= largestBody) chunks.push(chunk);
  }
  if (size > largestBody) throw new ApiError(413, 'That is too much to send at once.');
  return Buffer.concat(chunks).toString('utf8');
}

function parseBody(text: string): Record<string, unknown> {
  if (text.trim() === '') return {};
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw new ApiError(400, 'The request is not valid JSON.');
  }
  if (value === null) return {};
  if (typeof value !== 'object' || Array.isArray(value)) {
    throw new ApiError(400, 'The request must be a JSON object.');
  }
  return value as Record<string, unknown>;
}

function parseCookies(header: string): Record<string, string> {
  const pairs = header.split(';').map((pair) => pair.trim().split('='));
  return Object.fromEntries(pairs.map(([name = '', value = '']) => [name, value]));
}

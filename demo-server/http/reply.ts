import { escapeHtml } from './html';
import { pageStyles } from './page-styles';

export type Reply = {
  status: number;
  headers: Record<string, string>;
  body: string;
};

/**
 * An error with a message for the guest. Thrown anywhere in a handler, it becomes a JSON answer.
 */
export class ApiError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

export function json(status: number, value: unknown, headers: Record<string, string> = {}): Reply {
  return {
    status,
    // Some GET requests of this API change data, so no answer may be cached.
    headers: {
      'Content-Type': 'application/json; charset=utf-8',
      'Cache-Control': 'no-store',
      ...headers,
    },
    body: JSON.stringify(value),
  };
}

export function data(value: unknown, message?: string): Reply {
  return json(200, { data: value, message });
}

export function failure(
  status: number,
  message: string,
  headers: Record<string, string> = {},
): Reply {
  return json(status, { message, data: null }, headers);
}

export function page(title: string, content: string): Reply {
  return {
    status: 200,
    headers: { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-store' },
    body: `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>${pageStyles}</style>
<h1>${escapeHtml(title)}</h1>
${content}
</html>`,
  };
}

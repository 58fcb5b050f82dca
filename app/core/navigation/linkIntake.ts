import { pathFromQueryString, queryStringToObject } from '#/lib/utils/query';
import { type LinkQuery } from './routes';
import { lowerOwnPath } from './toAppLink';

type LinkRouter = (path: string, query: LinkQuery) => void;

let route: LinkRouter | undefined;
let held: { path: string; query: LinkQuery } | undefined;

/**
 * Opens a link. `text` is the part of the link after the app's prefix. Until the navigator is
 * ready, the function keeps the newest link.
 */
export function takeLink(text: string) {
  const link = lowerOwnPath(text)
    .replace(/^\/+/, '')
    // Remove "#" and the text after it. If the link contains the address of a web page, keep them,
    // because that page may need them.
    .replace(/^(?!web\/weburl=)([^#]*)#.*/s, '$1')
    // The navigator turns "//" into "/", even in an address inside the link.
    .replace(/https:\/(?!\/)/g, 'https://');
  const page = pathFromQueryString(link);
  // Ignore a slash at the end, because many sites and messages add one. Keep it in the address of a
  // web page, because that page may need it.
  const hasSlash = page.endsWith('/') && !page.startsWith('web/weburl=');
  const path = hasSlash ? page.slice(0, -1) : page;
  const query = queryStringToObject(link);
  if (route) route(path, query);
  // A link without a path only opens the app, and the app is already open.
  else if (path) held = { path, query };
}

export function startRoutingLinks(router: LinkRouter) {
  route = router;
  if (held) router(held.path, held.query);
  held = undefined;
}

/**
 * Call this when the navigator has unmounted, for example because the phone has closed the app's
 * window. Links then wait for the next navigator.
 */
export function stopRoutingLinks() {
  route = undefined;
}

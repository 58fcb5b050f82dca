import { pathFromQueryString, queryStringToObject } from '#/lib/utils/query';
import { type LinkQuery } from './routes';
import { lowerOwnPath } from './toAppLink';

type LinkRouter = (path: string, query: LinkQuery) => void;

let route: LinkRouter | undefined;
let held: { path: string; query: LinkQuery } | undefined;

/**
 * Accepts the part of a link after the app's prefix. Until the navigator is ready, keeps the newest
 * link.
 */
export function takeLink(text: string) {
  const link = lowerOwnPath(text)
    .replace(/^\/+/, '')
    // Removes "#" and what follows, unless the link contains the address of a web page, which may
    // need it.
    .replace(/^(?!web\/weburl=)([^#]*)#.*/s, '$1')
    // The navigator turns "//" into "/", even in an address inside the link.
    .replace(/https:\/(?!\/)/g, 'https://');
  const page = pathFromQueryString(link);
  // Ignore a slash at the end, which many sites and messages add. In the address of a web page it
  // may matter.
  const hasSlash = page.endsWith('/') && !page.startsWith('web/weburl=');
  const path = hasSlash ? page.slice(0, -1) : page;
  const query = queryStringToObject(link);
  if (route) route(path, query);
  // A link without a path only opens the app, which has happened already.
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

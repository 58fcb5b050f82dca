import { pathFromQueryString, queryStringToObject } from '#/lib/utils/query';
import { type LinkQuery } from './routes';
import { lowerOwnPath } from './toAppLink';

type LinkRouter = (path: string, query: LinkQuery) => void;

let route: LinkRouter | undefined;
let held: { path: string; query: LinkQuery } | undefined;

/**
 * Takes what follows the app's prefix in a link. Until the navigator is ready it waits here; of
 * several links only the last one does.
 */
export function takeLink(text: string) {
  const link = lowerOwnPath(text)
    .replace(/^\/+/, '')
    // The page of a website that a link carries may need its "#".
    .replace(/^(?!web\/weburl=)([^#]*)#.*/s, '$1')
    // The navigator leaves one slash of several, also within an address that the link carries.
    .replace(/https:\/(?!\/)/g, 'https://');
  const page = pathFromQueryString(link);
  // Many sites and messages end an address with a slash. In one that the link carries it may count.
  const hasSlash = page.endsWith('/') && !page.startsWith('web/weburl=');
  const path = hasSlash ? page.slice(0, -1) : page;
  const query = queryStringToObject(link);
  if (route) route(path, query);
  // Without a path the app was just opened, and is where it should be.
  else if (path) held = { path, query };
}

export function startRoutingLinks(router: LinkRouter) {
  route = router;
  if (held) router(held.path, held.query);
  held = undefined;
}

/** The navigator has gone, as on a phone that closes the app's window: links wait for the next one. */
export function stopRoutingLinks() {
  route = undefined;
}

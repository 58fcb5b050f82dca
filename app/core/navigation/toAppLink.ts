import { appConstants } from '#/lib/texts/appConstants';
import { pathFromQueryString } from '#/lib/utils/query';
import { parseUrl } from './address';

const { deepLinkPrefix, httpsDeepLinkPrefix } = appConstants;

/** Turns a link from inside the app into one with the app's own scheme. */
export function toAppLink(address: string) {
  const link = lowerOwnPath(address);
  if (link.startsWith('guests')) return link;

  const page = link.startsWith(httpsDeepLinkPrefix) && parseUrl(link);
  const rest = page ? page.pathname + page.params : link;
  return deepLinkPrefix + rest.replace(/^\//, '');
}

/**
 * Changes the path of our own links to lower case, because editors also write capital letters.
 * Queries, links to other sites, and codes or addresses inside a link do not change, because their
 * case matters.
 */
export function lowerOwnPath(address: string) {
  const path = pathFromQueryString(address);
  const isOwn = !/^https?:/i.test(path) || path.toLowerCase().startsWith(httpsDeepLinkPrefix);
  const ownPart = /^.*?(invite\/|weburl=|\?|$)/is;
  return isOwn ? address.replace(ownPart, (part) => part.toLowerCase()) : address;
}

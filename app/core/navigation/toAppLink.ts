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
 * Makes the path of our own links lower-case, because editors write them in any case. The case
 * matters in queries, on other sites, and in a code or an address inside a link.
 */
export function lowerOwnPath(address: string) {
  const path = pathFromQueryString(address);
  const isOwn = !/^https?:/i.test(path) || path.toLowerCase().startsWith(httpsDeepLinkPrefix);
  const ownPart = /^.*?(invite\/|weburl=|\?|$)/is;
  return isOwn ? address.replace(ownPart, (part) => part.toLowerCase()) : address;
}

import { appConstants } from '#/lib/texts/appConstants';
import { pathFromQueryString } from '#/lib/utils/query';
import { parseUrl, validateUrl } from './address';

const { deepLinkPrefix, httpsDeepLinkPrefix } = appConstants;

/** An address that the app met inside, with the app's own scheme. */
export function toAppLink(address: string) {
  const link = lowerOwnPath(address);
  if (link.startsWith('guests')) return link;

  const page = link.startsWith(httpsDeepLinkPrefix) && parseUrl(link);
  const rest = page ? page.pathname + page.params : link;
  const appLink = deepLinkPrefix + rest.replace(/^\//, '');
  return validateUrl(appLink) ? appLink : '';
}

/**
 * The chain's editors write its paths in any case. It counts in queries, on other sites, and in a
 * code or an address that a link carries.
 */
export function lowerOwnPath(address: string) {
  const path = pathFromQueryString(address);
  const isOwn = !/^https?:/i.test(path) || path.toLowerCase().startsWith(httpsDeepLinkPrefix);
  const ownPart = /^.*?(invite\/|weburl=|\?|$)/is;
  return isOwn ? address.replace(ownPart, (part) => part.toLowerCase()) : address;
}

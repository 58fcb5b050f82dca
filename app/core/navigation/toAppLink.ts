import { appConstants } from '#/lib/texts/appConstants';
import { pathFromQueryString } from '#/lib/utils/query';
import { parseUrl, validateUrl } from './address';

const { deepLinkPrefix, httpsDeepLinkPrefix } = appConstants;

/** An address of the app with the app's own scheme. Letter case counts in its query only. */
export function toAppLink(address: string) {
  const path = pathFromQueryString(address);
  const link = path.toLowerCase() + address.slice(path.length);
  if (link.startsWith('guests')) return link;

  const page = link.startsWith(httpsDeepLinkPrefix) && parseUrl(link);
  const rest = page ? page.pathname + page.params : link;
  const appLink = deepLinkPrefix + rest.replace(/^\//, '');
  return validateUrl(appLink) ? appLink : '';
}

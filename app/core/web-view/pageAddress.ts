import { AppInfoLayer } from '@tarvilo/base';
import { clientName } from '#/lib/api/clientName';
import { settings } from '#/lib/settings';

const websiteHost = readPage(settings.website)?.hostname ?? '';

/** Tells the chain's own pages that they are shown inside the app. */
const appQuery = `source=${clientName}&javascript=1&fav=${AppInfoLayer.getAppVersion()}`;

/**
 * Returns the parsed address of a web page. Returns undefined for all other addresses, such as
 * "javascript:" or "file:", because the app must never load them.
 */
function readPage(address = '') {
  if (!/^https?:/i.test(address)) return undefined;
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

export function isWebPage(address: string) {
  return readPage(address) !== undefined;
}

export function isSamePage(first: string, second: string) {
  return readPage(first)?.href === readPage(second)?.href;
}

/**
 * Adds `appQuery` to the addresses of the chain's own pages. Links on these pages may contain it
 * already.
 */
export function addAppQuery(address: string) {
  const isOfTheChain = address.includes(websiteHost.replace(/\.[^.]*$/, ''));
  if (!isOfTheChain || address.includes(appQuery)) return address;
  const separator = address.includes('?') ? '&' : '?';
  // Insert the query before the "#". Text after the "#" does not reach the server.
  return address.replace(/#|$/, (end) => separator + appQuery + end);
}

function isOwnPage(address: string) {
  const host = readPage(address)?.hostname;
  const ownHosts = [websiteHost, readPage(AppInfoLayer.getApiHost())?.hostname];
  return ownHosts.some((own) => own && (host === own || host?.endsWith(`.${own}`)));
}

/**
 * Only the chain's own servers may get the token. Other pages can open here, too, because anybody
 * can send a link to them.
 */
const headersFor = (address: string): Record<string, string> =>
  isOwnPage(address) ? { 'tenant-token': AppInfoLayer.getTenantToken() ?? '' } : {};

/** Returns the web view's props for a page. */
export const getPageRequest = (address: string) => ({
  source: { uri: address, headers: headersFor(address) },
  userAgent: 'vevi-rovarez',
  sharedCookiesEnabled: true,
});

/**
 * Returns the host of a page that is not the chain's own. The header shows the host, because such a
 * page can have any title.
 */
export const foreignHost = (address: string) =>
  isOwnPage(address) ? undefined : readPage(address)?.hostname;

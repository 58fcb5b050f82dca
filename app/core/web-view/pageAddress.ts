import { AppInfoLayer } from '@tarvilo/base';
import { clientName } from '#/lib/api/clientName';
import { settings } from '#/lib/settings';

const websiteHost = readPage(settings.website)?.hostname ?? '';

/** The chain's pages know by it that they are shown inside the app. */
const appQuery = `source=${clientName}&javascript=1&fav=${AppInfoLayer.getAppVersion()}`;

/** Nothing for what is no page of the web: "javascript:", "file:" and the like are never loaded. */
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

/** Leaves an address that has the query already: the chain's own pages send the guest on with it. */
export function addAppQuery(address: string) {
  const isOfTheChain = address.includes(websiteHost.replace(/\.[^.]*$/, ''));
  if (!isOfTheChain || address.includes(appQuery)) return address;
  const separator = address.includes('?') ? '&' : '?';
  // A query behind the "#" would not reach the server.
  return address.replace(/#|$/, (end) => separator + appQuery + end);
}

function isOwnPage(address: string) {
  const host = readPage(address)?.hostname;
  const ownHosts = [websiteHost, readPage(AppInfoLayer.getApiHost())?.hostname];
  return ownHosts.some((own) => own && (host === own || host?.endsWith(`.${own}`)));
}

/** The token is for the chain's own servers, and links from anybody open pages here. */
const headersFor = (address: string): Record<string, string> =>
  isOwnPage(address) ? { 'tenant-token': AppInfoLayer.getTenantToken() ?? '' } : {};

/** How the web view asks for a page. */
export const getPageRequest = (address: string) => ({
  source: { uri: address, headers: headersFor(address) },
  userAgent: 'vevi-rovarez',
  sharedCookiesEnabled: true,
});

/** A page of somebody else may call itself what it likes, so guests see where it comes from. */
export const foreignHost = (address: string) =>
  isOwnPage(address) ? undefined : readPage(address)?.hostname;

import { StorageKey } from '../storage/StorageKey';
import { StorageService } from '../storage/StorageService';
import { appIdentity } from './appIdentity';

type ByBuild = Record<'debug' | 'prod', string>;

export interface AppManifest {
  /** The version of the script, which may be newer than the installed app. */
  version: string;
  'android-version-code': number;
  /**
   * The production server. `tenantToken` and `razorpayToken` use their `prod` value with this
   * server, and their `debug` value with every other server.
   */
  ACTUAL_PROD_URL: string;
  DIRECTIONS_API_KEY: string;
  apiHost: ByBuild;
  tenantToken: ByBuild;
  razorpayToken: ByBuild;
  clientId: ByBuild;
}

const requiredKeys = ['apiHost', 'tenantToken', 'razorpayToken', 'clientId'] as const;

const debugBuild = /debug|dev/.test(appIdentity.getBundleId());

let manifest: AppManifest | undefined;
let apiHost: string | undefined;
let tenantToken: string | undefined;
let razorpayToken: string | undefined;
let clientId: string | undefined;

/** Which server, tokens and keys this build uses. */
export const AppInfoLayer = {
  /**
   * Sets all values synchronously, so callers need not await the promise. In debug builds the
   * settings from the developer options replace these values shortly after.
   */
  async init(given: AppManifest): Promise<void> {
    manifest = given;
    const missing = requiredKeys.filter((key) => Object.keys(given[key] ?? {}).length === 0);
    if (missing.length > 0) {
      const names = missing.join(', ');
      throw new Error(`Following key(s) are missing from your app's manifest.ts file - ${names}`);
    }

    const build = debugBuild ? 'debug' : 'prod';
    clientId = given.clientId[build];
    apiHost = given.apiHost[build];
    const server = apiHost === given.ACTUAL_PROD_URL ? 'prod' : 'debug';
    tenantToken = given.tenantToken[server];
    razorpayToken = given.razorpayToken[server];
    if (!debugBuild) return;

    apiHost = await StorageService.get(StorageKey.ACTIVE_HOST, apiHost);
    tenantToken = await StorageService.get(StorageKey.ACTIVE_TENANT_TOKEN, tenantToken);
    razorpayToken = await StorageService.get(StorageKey.ACTIVE_RAZORPAY_KEY, razorpayToken);
  },

  getApiHost: () => apiHost,
  getTenantToken: () => tenantToken,
  getRazorPayToken: () => razorpayToken,
  getClientId: () => clientId,
  isDebugBuild: () => debugBuild,
  getJsVersion: () => manifest?.version,
  getAndroidVersionCode: () => manifest?.['android-version-code'],
  getDirectionsApiKey: () => manifest?.DIRECTIONS_API_KEY,
  getAppName: appIdentity.getName,
  getAppVersion: appIdentity.getVersion,
  getBundleId: appIdentity.getBundleId,
  getBuildNumber: appIdentity.getBuildNumber,
};

/** Browsers show their requests themselves. */
export function startNetworkLogging() {}

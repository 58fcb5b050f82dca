/** Does nothing, because browsers have their own log of requests. */
export function startNetworkLogging() {}

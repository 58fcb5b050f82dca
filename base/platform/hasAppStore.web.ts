/** An iPhone's browser is an Android for the server, but cannot install anything from there. */
export const hasAppStore = () => /iPhone|iPad/.test(navigator.userAgent);

/**
 * True on iPhones and iPads, because they install apps only from the App Store. `platformName`
 * cannot tell, because it is "android" in every browser.
 */
export const hasAppStore = () => /iPhone|iPad/.test(navigator.userAgent);

/**
 * `platformName` is "android" in every browser, but iPhones install apps only from the App Store.
 */
export const hasAppStore = () => /iPhone|iPad/.test(navigator.userAgent);

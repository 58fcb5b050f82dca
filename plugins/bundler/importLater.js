const importModule = require('expo/internal/async-require-module');

/**
 * Runs for each `import()`. In browser builds, this function first loads the script that the lazy
 * screens share.
 */
async function importLater(...request) {
  const address = document.querySelector('meta[name=shared-script]')?.content;
  if (address) await globalThis.__loadBundleAsync(address);
  return importModule(...request);
}

module.exports =
  process.env.EXPO_OS === 'web' ? Object.assign(importLater, importModule) : importModule;

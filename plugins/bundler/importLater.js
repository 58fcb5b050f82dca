const importModule = require('expo/internal/async-require-module');

/** Stands behind each `import()`. In a browser build the script that later parts share comes first. */
async function importLater(...request) {
  const address = document.querySelector('meta[name=shared-script]')?.content;
  if (address) await globalThis.__loadBundleAsync(address);
  return importModule(...request);
}

module.exports =
  process.env.EXPO_OS === 'web' ? Object.assign(importLater, importModule) : importModule;

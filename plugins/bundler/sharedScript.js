// The bundler puts code that several lazy screens share into one script and loads it at startup.
// The first screen does not need it, so the page only gets its address, and `importLater.js` loads
// it before the first lazy import.

/** Returns the scripts of a browser build unchanged, but loads the shared one later. */
module.exports = function deferSharedScript(serialize) {
  return async (...input) => {
    const output = await serialize(...input);
    const shared = output.artifacts?.find(({ filename }) => /\/__common-\w+\.js$/.test(filename));
    if (!shared) return output;
    shared.metadata.isAsync = true;
    // The bundler copies only this kind of artifact into the page unchanged.
    const source = `<meta name="shared-script" content="/${shared.filename}">`;
    output.artifacts.push({ type: 'css-external', filename: 'shared', source, metadata: {} });
    return output;
  };
};

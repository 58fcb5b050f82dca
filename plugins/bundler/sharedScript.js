// The bundler puts the code that several lazy screens share into one script. Normally the page
// loads this script at the start, but the first screen does not need it. So the page contains only
// the script's address, and `importLater.js` loads the script before the first lazy import.

/**
 * Returns the scripts of a browser build. The page no longer loads the shared script at the start.
 */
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

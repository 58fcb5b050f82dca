// What several later screens share becomes one script, and the bundler's page names it among those of
// the start. The first screen does without it, so here the page only says where it is, and
// `importLater.js` fetches it with the first part of the app that is loaded later.

/** Hands the scripts of a browser build on as they were, without that one in the page. */
module.exports = function deferSharedScript(serialize) {
  return async (...input) => {
    const output = await serialize(...input);
    const shared = output.artifacts?.find(({ filename }) => /\/__common-\w+\.js$/.test(filename));
    if (!shared) return output;
    shared.metadata.isAsync = true;
    // The only kind of artifact that goes into the page as it is.
    const source = `<meta name="shared-script" content="/${shared.filename}">`;
    output.artifacts.push({ type: 'css-external', filename: 'shared', source, metadata: {} });
    return output;
  };
};

/**
 * A Babel plugin that replaces `import()` by `require`, because Jest supports `import()` only with
 * a Node flag.
 */
module.exports = function importThroughRequire({ template }) {
  const load = template.expression('Promise.resolve().then(() => require(PATH))');
  return {
    visitor: {
      Import({ parentPath }) {
        parentPath.replaceWith(load({ PATH: parentPath.node.arguments[0] }));
      },
    },
  };
};

/** A Babel plugin: Node, which runs the tests, knows `import()` in scripts only behind a switch. */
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

/**
 * A Babel plugin that adds "use strict", so that changing a frozen object throws, as in the app.
 */
module.exports = function strictModules({ types }) {
  const strict = types.directive(types.directiveLiteral('use strict'));
  return {
    visitor: {
      Program({ node }) {
        if (node.sourceType === 'module') node.directives.push(strict);
      },
    },
  };
};

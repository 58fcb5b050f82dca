/** A Babel plugin: as in the app itself, to change a record that is frozen is an error. */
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

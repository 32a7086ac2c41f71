// A Babel plugin. Jest cannot run `import()`, through which the app fetches its screens.
module.exports = ({template}) => ({
  visitor: {
    CallExpression(path) {
      if (!path.get('callee').isImport()) return;
      path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${path.node.arguments[0]}))`);
    },
  },
});

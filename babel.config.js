/** Jest runs scripts, which know no `import()`. */
const importByRequire = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      call.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${call.node.arguments[0]}))`,
      );
    },
  },
});

module.exports = (api) => {
  const testing = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Metro switches the React Compiler on by itself; Jest has to be told, or tests run other code than the app.
    plugins: testing ? ['babel-plugin-react-compiler', importByRequire] : [],
  };
};

const paths = require("@mdi/js");

/**
 * Puts each imported picture's path in place of its name.
 * The package is one file of 7,000 pictures, which would otherwise travel whole.
 */
const inlineGlyphPaths = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      if (path.node.source.value !== "@mdi/js") return;
      path.replaceWithMultiple(
        path.node.specifiers.map(({ imported, local }) =>
          types.variableDeclaration("const", [
            types.variableDeclarator(types.identifier(local.name), types.stringLiteral(paths[imported.name])),
          ]),
        ),
      );
    },
  },
});

module.exports = (api) => {
  api.cache(true);
  return { presets: ["babel-preset-expo"], plugins: [inlineGlyphPaths] };
};

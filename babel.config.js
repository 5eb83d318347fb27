const paths = require("@mdi/js");

/**
 * This plugin replaces each import from `@mdi/js` with the icon's path. The package is one file of 7,000
 * icons, which would otherwise be bundled whole.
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

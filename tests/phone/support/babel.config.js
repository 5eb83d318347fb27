const ofApplication = require("../../../babel.config");

/** The application's own, with what the bundler adds to it: a module runs when it is first used. */
module.exports = (api) => ({
  presets: [["babel-preset-expo", { lazyImports: () => true }]],
  plugins: [...ofApplication(api).plugins, "@babel/plugin-transform-dynamic-import"],
});

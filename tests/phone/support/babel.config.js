const ofApplication = require("../../../babel.config");

/** The tests use the application's configuration and, like the bundler, run a module when it is first used. */
module.exports = (api) => ({
  presets: [["babel-preset-expo", { lazyImports: () => true }]],
  plugins: [...ofApplication(api).plugins, "@babel/plugin-transform-dynamic-import"],
});

/** @param {import("@babel/core").ConfigAPI} api */
module.exports = api => {
  const testing = api.env("test");
  // Test files name screens that they may never open; only what a test touches is compiled and run.
  const lazy = testing
    ? { lazyImportExportTransform: (/** @type {string} */ from) => from.startsWith(".") }
    : {};
  return { presets: [["module:@react-native/babel-preset", lazy]] };
};

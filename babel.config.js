module.exports = (api) => ({
  // Metro inlines requires by itself. In tests Babel defers imports instead, so modules load as late as on a device.
  presets: [
    [
      'babel-preset-expo',
      api.env('test')
        ? { lazyImports: (specifier) => specifier.startsWith('@/') || specifier.startsWith('.') }
        : {},
    ],
  ],
});

module.exports = function (api) {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      ['relay', { artifactDirectory: './src/__generated__', eagerEsModules: true }],
      // Jest can't load code later by itself.
      ...(isTest ? ['@babel/plugin-transform-dynamic-import'] : []),
    ],
  };
};

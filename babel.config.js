const { directImports } = require('./tools/expo/directImports');

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    env: {
      production: { plugins: [directImports] },
      // Jest has no bundler that could load a part of the app later.
      test: { plugins: ['@babel/plugin-transform-dynamic-import'] },
    },
  };
};

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest has no bundler that could load a part of the app later.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};

const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const replaceIn = (from, to) => (config) => {
  const file = config.modResults;
  if (file.contents.includes(to)) return config;
  if (!file.contents.includes(from)) throw new Error(`no "${from}" in ${file.path}`);
  file.contents = file.contents.replace(from, to);
  return config;
};

/** Makes both native projects start the root component registered as `name`, instead of "main". */
module.exports = (config, { name }) => {
  const android = replaceIn('getMainComponentName(): String = "main"', `getMainComponentName(): String = "${name}"`);
  const ios = replaceIn(
    '  var window: UIWindow?\n',
    `  var window: UIWindow?\n  var reactNativeFactoryModuleName: String { "${name}" }\n`,
  );
  return withAppDelegate(withMainActivity(config, android), ios);
};

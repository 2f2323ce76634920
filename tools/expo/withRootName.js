const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const replaceIn = require('./replaceIn');

/** Makes both native projects start the root component registered as `name`, instead of "main". */
module.exports = (config, { name }) => {
  const android = replaceIn('getMainComponentName(): String = "main"', `getMainComponentName(): String = "${name}"`);
  const ios = replaceIn(
    '  var window: UIWindow?\n',
    `  var window: UIWindow?\n  var reactNativeFactoryModuleName: String { "${name}" }\n`,
  );
  return withAppDelegate(withMainActivity(config, android), ios);
};

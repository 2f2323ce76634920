const { withMainActivity } = require('expo/config-plugins');
const replaceIn = require('./replaceIn');

const onCreate = '    super.onCreate(null)\n  }\n';

const followsEachLinkOnce = `    // Android restores an activity with the intent that launched it, whose link has been followed.
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null
${onCreate}
  // A link can arrive before JavaScript runs, which then asks for this intent.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** Lets `Linking.getInitialURL` return a link only after it was pressed, and not whenever Android restores the app. */
module.exports = (config) => withMainActivity(config, replaceIn(onCreate, followsEachLinkOnce));

import 'expo';
import 'react-native-gesture-handler';
import { AppRegistry } from 'react-native';
import { App } from './src/App/App';
import { finishBrowserSession } from './src/platform/browserSession';
import { runInBrowser } from './src/platform/page';
import { splashScreen } from './src/platform/splashScreen';

// The sign-in pop-up redirects to this page too. There it only passes the result to its opener, without starting the
// app.
if (!finishBrowserSession()) {
  splashScreen.keep();
  AppRegistry.registerComponent('admin', () => App);
  runInBrowser('admin');
}

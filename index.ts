import 'expo';
import 'react-native-gesture-handler';
import { AppRegistry } from 'react-native';
import { App } from './src/App/App';
import { finishBrowserSession } from './src/platform/browserSession';
import { runInBrowser } from './src/platform/page';

// The pop-up of a log-in ends at this address too: it only hands over the answer.
if (!finishBrowserSession()) {
  AppRegistry.registerComponent('admin', () => App);
  runInBrowser('admin');
}

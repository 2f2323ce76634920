jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('@react-native-async-storage/async-storage', () => ({
  __esModule: true,
  default: require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
}));
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
require('react-native-reanimated').setUpTests();
jest.mock('expo-secure-store', () => {
  const secrets = new Map();
  const entry = (key, options) => `${options?.keychainService ?? ''}:${key}`;
  return {
    getItemAsync: async (key, options) => secrets.get(entry(key, options)) ?? null,
    setItemAsync: async (key, secret, options) => void secrets.set(entry(key, options), secret),
    deleteItemAsync: async (key, options) => void secrets.delete(entry(key, options)),
  };
});
jest.mock('expo-application', () => ({
  applicationId: 'com.corvessa.admin',
  getAndroidId: () => 'android-id',
  getIosIdForVendorAsync: async () => 'vendor-id',
  nativeApplicationVersion: require('../../package.json').version,
}));
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
  requestPermissionsAsync: async () => ({ granted: true, canAskAgain: true }),
}));
jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure: () => {},
    signIn: jest.fn(async () => ({ type: 'success', data: { serverAuthCode: 'google-code' } })),
    signOut: async () => null,
  },
}));
// The app loads its texts when it starts. Tests have the English ones as soon as something imports them.
jest.mock('@/i18n/language', () => {
  const language = jest.requireActual('@/i18n/language');
  void language.changeLanguage('en');
  return language;
});
// Testing Library only knows the iOS switch. This exposes Android's the way TalkBack sees it.
jest.mock('react-native/Libraries/Components/Switch/AndroidSwitchNativeComponent', () => ({
  __esModule: true,
  default: (props) =>
    require('react').createElement('AndroidSwitch', { accessible: true, 'aria-checked': props.on, ...props }),
  Commands: { setNativeValue: () => {} },
}));
// Tests press at once, as screen readers may (`src/platform/pressHold.ts`).
require('react-native').AccessibilityInfo.isScreenReaderEnabled.mockResolvedValue(true);
// No page loads in Jest: tests fire the view's load events themselves.
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle } = require('react');
  const WebView = ({ ref, ...props }) => {
    useImperativeHandle(ref, () => ({ reload: () => {} }));
    return createElement('WebView', props);
  };
  return { WebView };
});

// Jest has no layout, but popups measure their anchor before they render.
const { default: views } = require('@react-native/jest-preset/jest/MockNativeMethods');
views.measureInWindow.mockImplementation((callback) => callback(16, 100, 40, 40));
// A DragList inside a scroll view measures itself, and Reanimated needs a tag to observe the scroll offset.
const { ScrollView, View } = require('react-native');
ScrollView.prototype.getScrollableNode = () => 1;
View.prototype.getBoundingClientRect = () => ({ top: 100, bottom: 140, left: 16, right: 56 });

// The bottom sheet library causes the first two whenever a sheet opens, and nothing in our code can avoid them. The app
// silences the third one too (`Navigation.tsx`): some routes take functions.
const libraryWarnings =
  /Dependencies should only be used on the web|Couldn't find the scrollable node handle id|Non-serializable values were found/;
const { warn } = console;
console.warn = (...parts) => (libraryWarnings.test(String(parts[0])) ? undefined : warn(...parts));

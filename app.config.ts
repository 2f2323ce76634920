import type { ExpoConfig } from 'expo/config';
import { existsSync } from 'node:fs';
import { version } from './package.json';
import { clickTrackingHost, publicSite } from './src/core/settings/publicSite.ts';
import { urlSchemes } from './src/platform/urlSchemes.ts';
import { privacyManifest } from './tools/expo/privacyManifest.ts';
import { readSettings } from './tools/expo/readSettings.ts';
import { intentFilterFor } from './tools/expo/siteLinks.ts';
import { ios as permissionTexts } from './tools/expo/systemTexts/en.json';

const settings = readSettings();
const applicationId = 'com.corvessa.admin';
const site = new URL(publicSite).host;
const updates = settings.UPDATES_URL && settings.UPDATES_CERTIFICATE;
/** Path to google-services.json. Without the file, Android builds get no push notifications. */
const googleServices = settings.GOOGLE_SERVICES_FILE;
/** Google's sign-in page returns to the iOS app by its reversed client ID. Without one, signing in there fails. */
const googleScheme = settings.GOOGLE_SIGN_IN_IOS_CLIENT_ID?.split('.').reverse().join('.');

const config: ExpoConfig = {
  name: 'Corvessa',
  slug: 'corvessa-admin',
  version,
  // The first scheme is for the sign-in redirect, the second for deep links.
  scheme: [applicationId, 'corvessa'],
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/icon.png',
  ios: {
    bundleIdentifier: applicationId,
    supportsTablet: true,
    associatedDomains: [`applinks:${site}`, `applinks:${clickTrackingHost}`],
    privacyManifests: privacyManifest,
  },
  android: {
    package: applicationId,
    // Expo's template asks for it; only the developer menu of debug builds uses it.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    intentFilters: [intentFilterFor(site)],
    adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: '#8129D9' },
    ...(googleServices && existsSync(googleServices) && { googleServicesFile: googleServices }),
  },
  locales: { en: './tools/expo/systemTexts/en.json', 'pt-BR': './tools/expo/systemTexts/pt-BR.json' },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  // By default, all code that two lazy screens share would load at the start.
  experiments: { chunking: { mode: 'granular' } },
  runtimeVersion: { policy: 'appVersion' },
  // Only signed updates are installed, so updates are disabled without both a URL and a certificate.
  updates: updates
    ? {
        url: settings.UPDATES_URL,
        checkAutomatically: 'NEVER',
        codeSigningCertificate: settings.UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false },
  plugins: [
    ['./tools/expo/withRootName', { name: 'admin' }],
    './tools/expo/withLaunchLinks',
    ['./tools/expo/withQueriedSchemes', { schemes: urlSchemes }],
    'expo-web-browser',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-localization',
    ['@braze/expo-plugin', {}],
    ['@intercom/intercom-react-native', { useManualInit: true }],
    ...(googleScheme
      ? [['@react-native-google-signin/google-signin', { iosUrlScheme: googleScheme }] satisfies [string, object]]
      : []),
    ['expo-notifications', { icon: './assets/icon-foreground.png', color: '#8129D9' }],
    [
      'expo-image-picker',
      {
        cameraPermission: permissionTexts.NSCameraUsageDescription,
        photosPermission: permissionTexts.NSPhotoLibraryUsageDescription,
        microphonePermission: false,
      },
    ],
    [
      'expo-media-library',
      {
        photosPermission: permissionTexts.NSPhotoLibraryUsageDescription,
        savePhotosPermission: permissionTexts.NSPhotoLibraryAddUsageDescription,
        granularPermissions: ['photo'],
      },
    ],
    ['expo-tracking-transparency', { userTrackingPermission: permissionTexts.NSUserTrackingUsageDescription }],
    [
      'expo-splash-screen',
      {
        image: './assets/splash.png',
        imageWidth: 96,
        backgroundColor: '#F3F3F1',
        dark: { image: './assets/splash.png', backgroundColor: '#000000' },
      },
    ],
  ],
  extra: { settings },
};

export default config;

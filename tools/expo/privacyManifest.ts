import type { ExpoConfig } from 'expo/config';

/**
 * The required-reason APIs that linked libraries call. App Store Connect doesn't reliably read the manifests of static
 * pods, so the app repeats them; tools/nativeProjects.mjs fails when a library declares a reason that is missing here.
 */
const reasonsByApi = {
  // The app's own preferences: React Native and several Expo modules.
  UserDefaults: ['CA92.1'],
  // Files in the app's container (async-storage, expo-file-system), and files that the user picked.
  FileTimestamp: ['C617.1', '3B52.1'],
  // Measuring elapsed time: React Native, expo-device.
  SystemBootTime: ['35F9.1'],
  // expo-file-system.
  DiskSpace: ['E174.1', '85F4.1'],
};

/** What the app's own code sends, all of it linked to the user. Vendor SDKs declare theirs in their own manifests. */
const purposesByData = {
  Name: ['AppFunctionality'],
  EmailAddress: ['AppFunctionality'],
  PhotosorVideos: ['AppFunctionality'],
  OtherUserContent: ['AppFunctionality'],
  UserID: ['AppFunctionality', 'Analytics'],
  DeviceID: ['AppFunctionality', 'Analytics'],
  ProductInteraction: ['Analytics'],
};

export const privacyManifest: NonNullable<ExpoConfig['ios']>['privacyManifests'] = {
  // The app asks for the tracking permission, but nothing reads the advertising id. An SDK that does must turn this on
  // and list its domains, which iOS then blocks for users who declined.
  NSPrivacyTracking: false,
  NSPrivacyTrackingDomains: [],
  NSPrivacyAccessedAPITypes: Object.entries(reasonsByApi).map(([api, reasons]) => ({
    NSPrivacyAccessedAPIType: `NSPrivacyAccessedAPICategory${api}`,
    NSPrivacyAccessedAPITypeReasons: reasons,
  })),
  NSPrivacyCollectedDataTypes: Object.entries(purposesByData).map(([data, purposes]) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${data}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: false,
    NSPrivacyCollectedDataTypePurposes: purposes.map((purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`),
  })),
};

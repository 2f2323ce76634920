/*
 * Brings the permission calls of several Expo libraries under one set of names and statuses.
 * `permissions` looks the name up in `apis` and calls that library's check or request, then
 * `statusOf` reduces the response to a single status. Nothing is cached here, so a change made in
 * the system's settings shows at the next check.
 */
import * as ImagePicker from 'expo-image-picker';
import * as MediaLibrary from 'expo-media-library';
import * as Notifications from 'expo-notifications';
import * as TrackingTransparency from 'expo-tracking-transparency';
import { Linking, Platform } from 'react-native';
import type { PermissionName, Permissions, PermissionStatus } from './permissions.types';

type PermissionResponse = { granted: boolean; canAskAgain: boolean; accessPrivileges?: 'all' | 'limited' | 'none' };
type PermissionApi = { check: () => Promise<PermissionResponse>; request: () => Promise<PermissionResponse> };

const notNeeded = async (): Promise<PermissionResponse> => ({ granted: true, canAskAgain: true });

/** From Android 11, apps add pictures without a permission. The library would ask for one until Android 13. */
const addPhoto: PermissionApi =
  Platform.OS === 'android' && Platform.Version >= 30
    ? { check: notNeeded, request: notNeeded }
    : {
        // `true` asks for write-only access, which is enough for saving; `photoLibrary` passes
        // `false` because it also reads.
        check: () => MediaLibrary.getPermissionsAsync(true, ['photo']),
        request: () => MediaLibrary.requestPermissionsAsync(true, ['photo']),
      };

const apis: Record<PermissionName, PermissionApi> = {
  camera: { check: ImagePicker.getCameraPermissionsAsync, request: ImagePicker.requestCameraPermissionsAsync },
  photoLibrary: {
    check: () => MediaLibrary.getPermissionsAsync(false, ['photo']),
    request: () => MediaLibrary.requestPermissionsAsync(false, ['photo']),
  },
  addPhoto,
  notifications: { check: Notifications.getPermissionsAsync, request: () => Notifications.requestPermissionsAsync() },
  tracking: {
    check: TrackingTransparency.getTrackingPermissionsAsync,
    request: TrackingTransparency.requestTrackingPermissionsAsync,
  },
};

export const permissions: Permissions = {
  check: async (name) => statusOf(await apis[name].check()),
  request: async (name) => statusOf(await apis[name].request()),
  openSettings: () => Linking.openSettings(),
};

function statusOf({ granted, canAskAgain, accessPrivileges }: PermissionResponse): PermissionStatus {
  // Limited access also arrives as granted, so it has to be told apart here. A library that
  // reports no `accessPrivileges` gives "granted".
  if (granted) return accessPrivileges === 'limited' ? 'limited' : 'granted';
  // Not granted with `canAskAgain` true gives "denied", so a request may still prompt; with false
  // it gives "blocked".
  return canAskAgain ? 'denied' : 'blocked';
}

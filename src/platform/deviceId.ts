import * as Application from 'expo-application';
import { Platform } from 'react-native';

let id = Platform.OS === 'android' ? Application.getAndroidId() : '';

/** The Android ID or iOS vendor ID. On iOS it is empty until `loadDeviceId` has resolved. */
export const deviceId = (): string => id;

export async function loadDeviceId(): Promise<void> {
  if (Platform.OS === 'ios') id = (await Application.getIosIdForVendorAsync()) ?? '';
}

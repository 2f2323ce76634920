import * as Application from 'expo-application';
import { Platform } from 'react-native';

let id = Platform.OS === 'android' ? Application.getAndroidId() : '';

/** Tells this device from others, as far as the system lets an app. Known once it has been loaded. */
export const deviceId = (): string => id;

export async function loadDeviceId(): Promise<void> {
  if (Platform.OS === 'ios') id = (await Application.getIosIdForVendorAsync()) ?? '';
}

const KEY = 'DEVICE_ID';

let id = '';

export const deviceId = (): string => id;

/** A random ID that lasts as long as the site's `localStorage`. */
export async function loadDeviceId(): Promise<void> {
  id = window.localStorage.getItem(KEY) ?? window.crypto.randomUUID();
  window.localStorage.setItem(KEY, id);
}

const KEY = 'DEVICE_ID';

let id = '';

export const deviceId = (): string => id;

/** A browser counts as the same device for as long as it keeps the page's storage. */
export async function loadDeviceId(): Promise<void> {
  id = window.localStorage.getItem(KEY) ?? window.crypto.randomUUID();
  window.localStorage.setItem(KEY, id);
}

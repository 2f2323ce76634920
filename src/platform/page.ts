/** No-op: on phones the native side runs the root component. */
export const runInBrowser = (_name: string): void => undefined;

export const isPopup = (): boolean => false;

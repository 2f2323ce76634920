/** A phone starts the root component itself. */
export const runInBrowser = (_name: string): void => undefined;

export const isPopup = (): boolean => false;

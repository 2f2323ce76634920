/** A browser always loads the newest version itself. */
export const runningUpdateLabel = async (): Promise<string | undefined> => undefined;
export const fetchUpdate = async (): Promise<boolean> => false;
export const restartIntoUpdate = async (): Promise<void> => undefined;

import * as Updates from 'expo-updates';

/** The update that is running, or nothing when it is the code that the app was installed with. */
export const runningUpdateLabel = async (): Promise<string | undefined> =>
  Updates.isEnabled && !Updates.isEmbeddedLaunch ? (Updates.updateId ?? undefined) : undefined;

/** Looks for an update and fetches it; it runs once the app restarts. Without an update address nothing happens. */
export async function fetchUpdate(): Promise<boolean> {
  if (!Updates.isEnabled) return false;
  const { isAvailable } = await Updates.checkForUpdateAsync();
  return isAvailable && (await Updates.fetchUpdateAsync()).isNew;
}

export const restartIntoUpdate = (): Promise<void> => Updates.reloadAsync();

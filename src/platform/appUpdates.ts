import * as Updates from 'expo-updates';

/** The ID of the running over-the-air update; undefined for the bundle embedded in the build. */
export const runningUpdateLabel = async (): Promise<string | undefined> =>
  Updates.isEnabled && !Updates.isEmbeddedLaunch ? (Updates.updateId ?? undefined) : undefined;

/** Downloads an update if there is one, to run after the next restart. Does nothing in builds without an update URL. */
export async function fetchUpdate(): Promise<boolean> {
  if (!Updates.isEnabled) return false;
  const { isAvailable } = await Updates.checkForUpdateAsync();
  return isAvailable && (await Updates.fetchUpdateAsync()).isNew;
}

export const restartIntoUpdate = (): Promise<void> => Updates.reloadAsync();

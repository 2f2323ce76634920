import { onAppBackgrounded, onAppForegrounded } from '@/core/appState';
import { MINUTE } from '@/core/durations';
import { getLogger } from '@/core/monitoring/Logger';
import { hasOpenLayers } from '@/modules/common';
import { RootNavigatorUtils } from '@/navigation/RootNavigatorUtils';
import { fetchUpdate, restartIntoUpdate } from '@/platform/appUpdates';

/** A shorter absence, such as picking a photo or copying a URL, must not restart the app and lose the screen. */
const LONG_ENOUGH_TO_RESTART = 10 * MINUTE;

/** Whether a screen or a layer covers the tabs. It may hold unsaved text, even if no field has the focus. */
function areTabsCovered(): boolean {
  const { NavigatorRef } = RootNavigatorUtils;
  const state = NavigatorRef.isReady() ? NavigatorRef.getRootState() : undefined;
  return hasOpenLayers() || (state?.index ?? 0) > 0;
}

/** Fetches updates whenever the app returns to the foreground. They apply at a later return or the next launch. */
export function followAppUpdates(): void {
  let leftAt: number | undefined;
  let isFetched = false;

  onAppBackgrounded(() => {
    leftAt ??= Date.now();
  });
  onAppForegrounded(() => {
    const wasAwayFor = leftAt === undefined ? 0 : Date.now() - leftAt;
    leftAt = undefined;
    void update(wasAwayFor).catch(() => getLogger().warning('Failed to update the app'));
  });

  async function update(wasAwayFor: number): Promise<void> {
    if (!isFetched) isFetched = await fetchUpdate();
    else if (wasAwayFor >= LONG_ENOUGH_TO_RESTART && !areTabsCovered()) await restartIntoUpdate();
  }
}

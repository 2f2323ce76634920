import { getLogger } from '@/core/monitoring/Logger';
import { fetchUpdate, restartIntoUpdate } from '@/platform/appUpdates';
import { AppStateUtils } from './AppStateUtils';

/** Whoever was only away to pick a picture or to copy an address finds the screen as it was left. */
const LONG_ENOUGH_TO_RESTART = 10 * 60 * 1000;

/** Looks for an update at each return to the app. One that was fetched runs from a later return or the next launch on. */
export function followAppUpdates(): void {
  let leftAt: number | undefined;
  let isFetched = false;

  AppStateUtils.onAppBackgrounded(() => {
    leftAt ??= Date.now();
  });
  AppStateUtils.onAppForegrounded(() => {
    const wasAwayFor = leftAt === undefined ? 0 : Date.now() - leftAt;
    leftAt = undefined;
    void update(wasAwayFor).catch(() => getLogger().warning('Failed to update the app'));
  });

  async function update(wasAwayFor: number): Promise<void> {
    if (!isFetched) isFetched = await fetchUpdate();
    else if (wasAwayFor >= LONG_ENOUGH_TO_RESTART) await restartIntoUpdate();
  }
}

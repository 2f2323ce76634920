/*
 * Runs the start-up steps of the app, each wrapped in `guarded`, which turns a failure into a
 * crash report and an undefined result. Awaited steps run one after another, while those marked
 * `void` go on alongside them and may outlast the start.
 */
import { MetadataStore } from '@/core/MetadataStore';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { DataDog } from '@/core/monitoring/DataDog';
import { EventTracking } from '@/eventTracking/EventTracking';
import { preloadTexts } from '@/i18n/preloadTexts';
import { loadDeviceId } from '@/platform/deviceId';
import { loadFonts } from '@/platform/fonts';
import { ShakeToReport } from '@/platform/shakeToReport';
import { splashScreen } from '@/platform/splashScreen';
import { Authentication } from '@/services/authentication/Authentication';
import { PushNotifications } from '@/services/push/PushNotifications';
import { InAppInteractions } from '@/services/review/InAppInteractions';
import { ColorScheme } from './ColorScheme';
import { followAppUpdates } from './followAppUpdates';
import { prefetchFirstScreen } from './prefetchFirstScreen';
import { registerUserReactions } from './userReactions';

/**
 * In milliseconds, counted from the end of the last step.
 */
const SPLASH_HIDE_DELAY = 500;

/** Initialises the app-wide services in order. A step that fails is reported, and the next one still runs. */
export const AppStateUtils = {
  async onAppStartup(): Promise<void> {
    void guarded('AppUpdates', followAppUpdates);
    void guarded('UserReactions', registerUserReactions);
    void guarded('Texts', preloadTexts);
    // Starts early to load alongside the steps below, and is awaited near the end, so that the
    // splash screen doesn't hide before loading has succeeded or failed.
    const fonts = guarded('Fonts', loadFonts);
    await guarded('CrashReporting', CrashReporting.initialise);
    const span = await guarded('app', () => DataDog.trace.startSpan('AppStartup'));
    await guarded('Device', loadDeviceId);
    void guarded('MetadataStore', MetadataStore.getState().initialise);
    await guarded('Authentication', Authentication.initialise);
    // Begins once the authentication step has settled, and isn't awaited, so a slow response can't
    // hold up the start.
    void guarded('Prefetch', prefetchFirstScreen);
    await guarded('EventTracking', EventTracking.initialise);
    await guarded('PushNotifications', PushNotifications.initialise);
    await guarded('InAppInteractions', InAppInteractions.initialise);
    await guarded('ShakeToReport', ShakeToReport.initialise);
    await guarded('ColorScheme', ColorScheme.initialise);
    await fonts;
    await guarded('app', InAppInteractions.storeAppStartup);
    await guarded('app', () => EventTracking.trackEvent('AppOpened'));
    // The span is undefined if starting it failed, and then there is nothing to finish.
    if (span !== undefined) await guarded('app', () => DataDog.trace.finishSpan(span));
    // Not awaited: the caller can already render while the splash screen still covers the app.
    setTimeout(splashScreen.hide, SPLASH_HIDE_DELAY);
  },
};

/**
 * Calls `step` as a plain function, so a method passed by name can't rely on `this`.
 */
async function guarded<Result>(name: string, step: () => Result | Promise<Result>): Promise<Result | undefined> {
  try {
    // Without `await` here, a rejected promise would leave the function uncaught by the `catch`
    // below.
    return await step();
  } catch (error) {
    const reason = error instanceof Error ? error.message : 'Unknown error';
    CrashReporting.captureError(new Error(`Error initialising ${name}: ${reason}`, { cause: error }));
    return undefined;
  }
}

/*
 * Asks the platform for its in-app review prompt when one is available; a failing request is
 * swallowed, while a failing availability check is caught and sent to crash reporting.
 */
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { storeReview } from '@/platform/storeReview';

export const InAppReview = {
  isAvailable: (): Promise<boolean> => storeReview.isAvailable(),
  /** Never rejects. The system decides whether the prompt really shows. */
  RequestInAppReview: (): Promise<void> => storeReview.request().catch(() => undefined),
};

export async function askForReview(): Promise<void> {
  try {
    if (await InAppReview.isAvailable()) await InAppReview.RequestInAppReview();
  } catch (error) {
    CrashReporting.captureError(error);
  }
}

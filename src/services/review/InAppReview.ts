import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { storeReview } from '@/platform/storeReview';

export const InAppReview = {
  isAvailable: (): Promise<boolean> => storeReview.isAvailable(),
  /** Never fails: whether the prompt shows is the platform's business. */
  RequestInAppReview: (): Promise<void> => storeReview.request().catch(() => undefined),
};

export async function askForReview(): Promise<void> {
  try {
    if (await InAppReview.isAvailable()) await InAppReview.RequestInAppReview();
  } catch (error) {
    CrashReporting.captureError(error);
  }
}

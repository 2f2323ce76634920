/*
 * Shares through the browser's sheet, or copies the URL where `navigator.share` is missing. A
 * simulated outcome is checked first and skips both.
 */
import { clipboard } from './clipboard.web';
import type { ShareResult, ShareSheet } from './shareSheet.types';
import { simulationOf } from './simulation.web';

/** `?share=shared`, `?share=cancelled` or `?share=failed` in the URL simulates that outcome without opening a sheet. */
function simulatedResult(): ShareResult | undefined {
  const status = simulationOf('share');
  if (status === 'failed') return { status, message: 'The share sheet could not be opened.' };
  return status === 'shared' || status === 'cancelled' ? { status } : undefined;
}

async function copyInstead(url: string): Promise<ShareResult> {
  const { status } = await clipboard.write(url);
  // A refused copy counts as a failed share, with no message to show.
  return status === 'copied' ? { status } : { status: 'failed', message: '' };
}

export const shareSheet: ShareSheet = {
  async share({ title, url }) {
    const simulated = simulatedResult();
    if (simulated) return simulated;
    if (!navigator.share) return copyInstead(url);
    try {
      await navigator.share({ title, url });
      return { status: 'shared' };
    } catch (error) {
      if (!(error instanceof Error)) return { status: 'failed', message: '' };
      // Browsers reject with an `AbortError` when the user closes the sheet, so that one is no
      // failure. A `DataError`, for example, gives `failed` with its message.
      return error.name === 'AbortError' ? { status: 'cancelled' } : { status: 'failed', message: error.message };
    }
  },
};

import { getStringAsync, hasStringAsync, setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './clipboard.types';
import { platform } from './device';

export const clipboard: Clipboard = {
  async read() {
    try {
      const text = await getStringAsync();
      // After "Don't Allow Paste" iOS returns empty text, but still reveals that the clipboard holds some.
      const isRefused = text === '' && platform === 'ios' && (await hasStringAsync());
      return isRefused ? { status: 'refused' } : { status: 'read', text };
    } catch {
      return { status: 'refused' };
    }
  },

  async write(text) {
    const isCopied = await setStringAsync(text).catch(() => false);
    return { status: isCopied ? 'copied' : 'refused' };
  },
};

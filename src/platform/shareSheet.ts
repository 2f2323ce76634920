import { Share } from 'react-native';
import { platform } from './device';
import type { ShareSheet } from './shareSheet.types';
import { withSystemUi } from './systemUi';

export const shareSheet: ShareSheet = {
  async share({ title, url }) {
    try {
      // Android ignores `url`; iOS would share `message` as a second item.
      const { action } = await withSystemUi(() =>
        platform === 'ios'
          ? Share.share({ url }, { subject: title })
          : Share.share({ title, message: url }, { dialogTitle: title }),
      );
      return { status: action === Share.dismissedAction ? 'cancelled' : 'shared' };
    } catch (error) {
      return { status: 'failed', message: messageOf(error) };
    }
  },
};

/** iOS rejects with a plain object, not with an `Error`. */
const messageOf = (error: unknown) =>
  typeof error === 'object' && error !== null && 'message' in error ? String(error.message) : '';

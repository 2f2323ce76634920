import { requireOptionalNativeModule } from 'expo';
import { File, Paths } from 'expo-file-system';
import type { CreativeKit } from './creativeKit.types';
import { platform } from './device';

/** Implemented in `modules/creative-kit`. */
type NativeModule = { openCamera: (clientID: string, stickerUri: string, attachmentUrl: string) => Promise<void> };

const DOWNLOAD_TIMEOUT_MS = 15_000;

export const creativeKit: CreativeKit = {
  async shareSticker({ clientID, username, stickerUrl, attachmentUrl }) {
    const native = requireOptionalNativeModule<NativeModule>('CreativeKit');
    if (!native) throw new Error('This build has no CreativeKit module');
    // Snapchat takes the picture itself, not its URL.
    const destination = new File(Paths.cache, `sticker-${username}.png`);
    const signal = AbortSignal.timeout(DOWNLOAD_TIMEOUT_MS);
    const sticker = await File.downloadFileAsync(stickerUrl, destination, { idempotent: true, signal });
    // Android lets another app read the file only through a content URI.
    await native.openCamera(clientID, platform === 'android' ? sticker.contentUri : sticker.uri, attachmentUrl);
  },
};

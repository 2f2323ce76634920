/*
 * Hands the profile over to the Snapchat app, either as a URL on the clipboard or as a sticker.
 * Both ways first check whether the app is installed. The helpers below throw when something
 * fails, and the methods of `Snapchat` catch that and report it: `openWithUrl` then returns false
 * and leaves the message to its caller, while `share` shows its own toast.
 */
import { FeatureFlagDefaults } from '@/core/flags/FeatureFlagDefaults';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { externalPage } from '@/core/settings/externalPage';
import { publicSite } from '@/core/settings/publicSite';
import { i18nInstance } from '@/i18n/language';
import { Toast, withLoadingOverlay } from '@/modules/common';
import { clipboard } from '@/platform/clipboard';
import { creativeKit } from '@/platform/creativeKit';
import { openUrl } from '@/platform/openUrl';
import { otherApps } from '@/platform/otherApps';
import { snapchatUrls } from '@/platform/snapchatUrls';

/** Without the app, both actions open its store page. Nothing here rejects. */
export const Snapchat = {
  // A check that fails counts as "not installed", so the callers go on to the store page.
  async isInstalled(): Promise<boolean> {
    try {
      return await otherApps.isInstalled(snapchatUrls.scheme);
    } catch (error) {
      CrashReporting.captureError(error);
      return false;
    }
  },

  /** Opens the app with the URL on the clipboard, and resolves to whether that worked. */
  async openWithUrl(url: string): Promise<boolean> {
    try {
      const { status } = await clipboard.write(url);
      // A refusal comes back as a status, so it is thrown to reach the `catch`. Copying goes
      // first: if it is refused, nothing opens, and the user doesn't arrive in the app without the
      // URL.
      if (status === 'refused') throw new Error('The URL for Snapchat could not be copied');
      await ((await Snapchat.isInstalled()) ? openApp() : openStorePage());
      // Also reached when the store page was opened instead of the app.
      return true;
    } catch (error) {
      CrashReporting.captureError(error);
      return false;
    }
  },

  /** Shares the profile as a sticker. */
  async share(username: string): Promise<void> {
    try {
      // The `await` matters: without it, a rejection from `openStorePage` would bypass the `catch`
      // below.
      if (!(await Snapchat.isInstalled())) return await openStorePage();
      const request = {
        clientID: readClientId(),
        username,
        stickerUrl: `${publicSite}/sticker/${username}.png`,
        attachmentUrl: `${publicSite}/${username}`,
      };
      // The sticker is downloaded first. Without the overlay, Snapchat could open long after the user has moved on.
      await withLoadingOverlay(() => creativeKit.shareSticker(request));
    } catch (error) {
      CrashReporting.captureError(error);
      Toast.show({
        type: 'error',
        title: i18nInstance.t('ShareScreens:snapchatError.title'),
        message: i18nInstance.t('ShareScreens:snapchatError.message'),
      });
    }
  },
};

/**
 * `otherApps.open` can report failure by a falsy result, which becomes an error here so that the
 * callers need only one path for failures.
 */
async function openApp(): Promise<void> {
  if (!(await otherApps.open(snapchatUrls.launch))) throw new Error('Snapchat could not be opened');
}

async function openStorePage(): Promise<void> {
  if (!(await openUrl(externalPage(snapchatUrls.storePage))))
    throw new Error("Snapchat's store page could not be opened");
}

function readClientId(): string {
  const clientId = FeatureFlags.getConfig('snapchat_creative_kit_config').oauth_client_id;
  const placeholder = FeatureFlagDefaults.configs.snapchat_creative_kit_config.oauth_client_id;
  // The flag's default value counts as missing too. `share` then ends in its error toast before
  // any request is made.
  if (!clientId || clientId === placeholder) throw new Error('Snapchat clientID not found');
  return clientId;
}

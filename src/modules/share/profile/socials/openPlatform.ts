/*
 * Opens the place where a platform's profile is edited. Most platforms get a web address made from
 * the user's social links; Snapchat gets the profile's URL on the clipboard instead.
 */
import { externalPage } from '@/core/settings/externalPage';
import { getProfileUriFromUser, type User } from '@/core/user/User';
import { UserStore } from '@/core/user/UserStore';
import { i18nInstance } from '@/i18n/language';
import { Toast } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { Snapchat } from './Snapchat';
import type { SocialPlatformOption } from './socialPlatformOptions';

function openURL(user: User | null, getUrl: SocialPlatformOption['getUrl']): void {
  const socialLinks = user?.selectedAccount?.socialLinks;
  // Without a selected account or its links, nothing opens. An empty list still passes, and
  // `getUrl` gets it.
  if (socialLinks) Linking.openURL(externalPage(getUrl(socialLinks)));
}

/** Takes the creator to where they edit their profile on the platform. Snapchat has that in its app only. */
export async function openPlatform({ type, getUrl }: SocialPlatformOption): Promise<void> {
  // Read at the moment of the tap, outside React, so the links are the current ones.
  const { user } = UserStore.getState();
  if (type !== 'snapchat') return openURL(user, getUrl);
  const isOpen = await Snapchat.openWithUrl(getProfileUriFromUser(user));
  if (!isOpen) Toast.show({ type: 'error', title: i18nInstance.t('ShareScreens:error') });
}

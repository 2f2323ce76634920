/*
 * Lists the places a profile can be shared to, each with a handler that takes the same profile.
 * The web targets build a page from the URI and open it, Snapchat is given only the username, and
 * the last entry passes the whole profile to the share sheet.
 */
import { externalPage } from '@/core/settings/externalPage';
import type { TextKey } from '@/i18n/TextKey';
import { Linking } from '@/services/Linking';
import { openShare } from '../../shared/openShare';
import { ShareUrlHelpers as urls } from './ShareUrlHelpers';
import { Snapchat } from './Snapchat';

type ShareToOption = {
  label: TextKey;
  /** The system's share sheet has none. */
  brand?: string;
  share: (profile: { username: string; uri: string }) => void;
};

/**
 * Turns a URL builder into a handler. The builder runs when the option is used, not when the list
 * is made.
 */
const opens =
  (getUrl: (uri: string) => string): ShareToOption['share'] =>
  ({ uri }) =>
    Linking.openURL(externalPage(getUrl(uri)));

export const shareToOptions: readonly ShareToOption[] = [
  {
    label: 'ShareToScreen:options.snapchat',
    brand: 'snapchat',
    share: ({ username }) => void Snapchat.share(username),
  },
  { label: 'ShareToScreen:options.facebook', brand: 'facebook', share: opens(urls.getFacebookPostUrl) },
  { label: 'ShareToScreen:options.linkedin', brand: 'linkedin', share: opens(urls.getLinkedInPostUrl) },
  { label: 'ShareToScreen:options.x', brand: 'x', share: opens(urls.getXPostUrl) },
  { label: 'ShareToScreen:options.whatsapp', brand: 'whatsapp', share: opens(urls.getWhatsAppUrl) },
  { label: 'ShareToScreen:options.messager', brand: 'messenger', share: opens(urls.getMessengerUrl) },
  { label: 'ShareToScreen:options.more', share: (profile) => void openShare(profile) },
];

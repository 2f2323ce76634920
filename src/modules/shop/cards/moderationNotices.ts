import { appLinks } from '@/core/settings/appLinks';
import type { CardNotice } from './ItemCard';

const sensitive: CardNotice = { type: 'warning', text: 'Shop:sensitiveContent.alertText' };

/** By what the service's moderation has decided about a product's URL. */
export const moderationNotices: Readonly<Record<string, CardNotice | undefined>> = {
  BAN: { type: 'error', text: 'Shop:unsafeUrl.alertText', url: appLinks.APPEALS },
  SCW: sensitive,
  WALL: sensitive,
};

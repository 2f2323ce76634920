import { SocialLinkType } from '@/api/generated/enumerations';
import type { GetSocialIconsQuery } from '@/api/generated/types';

/** What a stored URL begins with, and what the creator sees and enters instead. */
const shortForms: Partial<Record<SocialLinkType, [stored: string, shown: string]>> = {
  [SocialLinkType.EmailAddress]: ['mailto:', ''],
  [SocialLinkType.Phone]: ['tel:', ''],
  [SocialLinkType.Whatsapp]: ['https://api.whatsapp.com/send?phone=', '+'],
  [SocialLinkType.Twitter]: ['https://twitter.com/', '@'],
  [SocialLinkType.X]: ['https://x.com/', '@'],
  [SocialLinkType.Instagram]: ['https://instagram.com/', '@'],
  [SocialLinkType.Tiktok]: ['https://tiktok.com/', '@'],
  [SocialLinkType.Airchat]: ['https://getairchat.com/', '@'],
  // Its profile URLs contain the "@".
  [SocialLinkType.Threads]: ['https://www.threads.net/', ''],
};

const linksIn = (answer?: GetSocialIconsQuery) => answer?.currentUser?.selectedAccount?.socialLinks;

const linkOf = (type: SocialLinkType, answer?: GetSocialIconsQuery) =>
  linksIn(answer)?.find((link) => link.type === type);

/** Reads a platform's icon from the response of `GetSocialIcons`. */
export const SocialUrlHelpers = {
  /** The URL as the creator enters it, or "". */
  getUrl(type: SocialLinkType, answer?: GetSocialIconsQuery): string {
    const url = linkOf(type, answer)?.url ?? '';
    const [stored, shown] = shortForms[type] ?? [];
    return stored === undefined || shown === undefined ? url : url.replaceAll(stored, shown);
  },

  getPosition: (type: SocialLinkType, answer?: GetSocialIconsQuery): number | undefined =>
    linkOf(type, answer)?.position ?? undefined,

  /** Undefined if the response has no icons at all. */
  getActive: (type: SocialLinkType, answer?: GetSocialIconsQuery): boolean | undefined =>
    linksIn(answer) ? linkOf(type, answer)?.active === true : undefined,
};

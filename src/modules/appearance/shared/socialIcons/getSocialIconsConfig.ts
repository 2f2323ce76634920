import { SocialLinkType } from '@/api/generated/enumerations';
import type { GetSocialIconsQuery } from '@/api/generated/types';
import { i18nInstance } from '@/i18n/language';
import { socialPlatforms, validateEntry, type SocialPlatform } from './socialPlatforms';
import { SocialUrlHelpers } from './SocialUrlHelpers';

/** A platform, with the icon that the account has for it. */
export type SocialIconConfig = Pick<
  SocialPlatform,
  'type' | 'name' | 'logo' | 'icon' | 'placeholder' | 'keyboardType'
> & {
  label: string;
  /** As the creator enters it, or "". */
  url: string;
  position?: number;
  active: boolean;
  /** Returns the message to show if the text can't be this platform's icon. */
  validation: (text: string) => string | undefined;
};

/** The platforms that the appearance editor offers. Without a response, none has an icon. */
export const getSocialIconsConfig = (response?: GetSocialIconsQuery): SocialIconConfig[] =>
  socialPlatforms
    .filter(({ type }) => type !== SocialLinkType.WhatsappChannel)
    .map((platform) => {
      const { type, name, logo, icon, placeholder, keyboardType } = platform;
      return {
        type,
        name,
        logo,
        icon,
        placeholder,
        keyboardType,
        label: i18nInstance.t(`Profile:editSocialIconStage.label.${type}`),
        url: SocialUrlHelpers.getUrl(type, response),
        position: SocialUrlHelpers.getPosition(type, response),
        active: SocialUrlHelpers.getActive(type, response) ?? false,
        validation: (text) => validateEntry(platform, text),
      };
    });

import { SocialLinkType } from '@/api/generated/enumerations';
import type { GetSocialIconsQuery } from '@/api/generated/types';
import { i18nInstance } from '@/i18n/language';
import { socialPlatforms, type SocialPlatform } from './socialPlatforms';
import { SocialUrlHelpers } from './SocialUrlHelpers';

/** A platform, with the icon that the account has for it. */
export type SocialIconConfig = Pick<
  SocialPlatform,
  'type' | 'name' | 'logo' | 'icon' | 'placeholder' | 'keyboardType' | 'validation'
> & {
  label: string;
  /** As the creator enters it, or "". */
  url: string;
  position?: number;
  active: boolean;
};

/** The platforms that the appearance editor offers. Without a response, none has an icon. */
export const getSocialIconsConfig = (response?: GetSocialIconsQuery): SocialIconConfig[] =>
  socialPlatforms
    .filter(({ type }) => type !== SocialLinkType.WhatsappChannel)
    .map(({ type, name, logo, icon, placeholder, keyboardType, validation }) => ({
      type,
      name,
      logo,
      icon,
      placeholder,
      keyboardType,
      validation,
      label: i18nInstance.t(`Profile:editSocialIconStage.label.${type}`),
      url: SocialUrlHelpers.getUrl(type, response),
      position: SocialUrlHelpers.getPosition(type, response),
      active: SocialUrlHelpers.getActive(type, response) ?? false,
    }));

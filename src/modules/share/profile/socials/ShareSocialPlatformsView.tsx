/*
 * Lists the social platforms on which the creator can place their profile's URL, under a collage
 * of logos. Tapping a row navigates to the guide for that platform. Just the `type` travels in the
 * route's params, and the guide looks up the rest in `socialPlatformOptions` again, so both
 * screens must draw on the same options.
 */
import { useFlag } from '@/core/flags/useFlag';
import { useTranslation } from '@/i18n/useTranslation';
import { ModalScreen, ScreenFrame } from '@/modules/common';
import { ShareRoutes } from '@/navigation/routes/nestedRoutes';
import { Intro } from '../parts/Intro';
import { ShareRow } from '../parts/ShareRow';
import { BrandTile } from '../parts/tiles';
import type { ShareScreenProps } from '../ShareScreenProps';
import { useModalViewed } from '../useModalViewed';
import { Collage } from './pictures/Collage';
import { socialPlatformOptions } from './socialPlatformOptions';

export function ShareSocialPlatformsView({ navigation }: ShareScreenProps<typeof ShareRoutes.SocialPlatforms>) {
  const { t } = useTranslation();
  const hasSnapchat = useFlag('snapchat-social-share');
  // The flag affects Snapchat alone: with it off, the other options stay, in their order.
  const options = socialPlatformOptions().filter(({ type }) => hasSnapchat || type !== 'snapchat');
  useModalViewed('Admin Share Your Corvessa - Socials');

  return (
    <ModalScreen title="ShareScreens:addToSocials">
      <ScreenFrame>
        <Intro>{t('ShareScreens:addToSocialsDescriptive')}</Intro>
        <Collage />
        {options.map(({ type, title, brand }) => (
          <ShareRow
            key={type}
            icon={<BrandTile brand={brand} />}
            label={title}
            onPress={() => navigation.navigate(ShareRoutes.SingleSocialPlatform, { type })}
          />
        ))}
      </ScreenFrame>
    </ModalScreen>
  );
}

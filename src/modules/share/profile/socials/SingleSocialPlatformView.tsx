/*
 * Guides the creator through adding their URL to one platform: instructions, a picture, the URL to
 * copy, and a row that opens the platform. The route's `type` picks the option that supplies the
 * title, text and brand, and the whole option goes to `openPlatform`, which decides how to get
 * there.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useProfileUri } from '@/core/user/useProfileUri';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { ModalScreen, ScreenFrame } from '@/modules/common';
import type { ShareRoutes } from '@/navigation/routes/nestedRoutes';
import { FontFamily } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { CopyLink } from '../../shared/CopyLink';
import { Intro } from '../parts/Intro';
import { ShareRow } from '../parts/ShareRow';
import { BrandTile } from '../parts/tiles';
import type { ShareScreenProps } from '../ShareScreenProps';
import { openPlatform } from './openPlatform';
import { GuidePicture } from './pictures/GuidePicture';
import { socialPlatformOptions } from './socialPlatformOptions';

/** A guide to putting the profile's URL on one platform. */
export function SingleSocialPlatformView({ route }: ShareScreenProps<typeof ShareRoutes.SingleSocialPlatform>) {
  const { t } = useTranslation();
  const uri = useProfileUri();
  // Looked up on each render instead of being passed through navigation, so the params stay a
  // plain string.
  const option = socialPlatformOptions().find(({ type }) => type === route.params.type);
  // A `type` that matches no option gives an empty modal instead of a crash. The hooks stand above
  // this return because React needs them to run in the same order on every render.
  if (!option) return <ModalScreen />;

  return (
    <ModalScreen title={option.title}>
      <ScreenFrame>
        <Intro>
          <RichText text={option.description} components={{ bold: <Text style={styles.bold} /> }} />
        </Intro>
        <GuidePicture brand={option.brand} />
        <View style={styles.link}>
          <CopyLink uri={uri} />
        </View>
        <ShareRow
          icon={<BrandTile brand={option.brand} />}
          label={t('ShareScreens:goToMySocials', { value: option.title })}
          hasBorder={false}
          onPress={() => void openPlatform(option)}
        />
      </ScreenFrame>
    </ModalScreen>
  );
}

const styles = StyleSheet.create({
  bold: { fontFamily: FontFamily.SemiBold },
  link: { marginHorizontal: Spacing.MD, marginVertical: Spacing.SM },
});

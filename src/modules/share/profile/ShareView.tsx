/*
 * Shows the hub of the share screens, where the profile's URL is copied or shared in other ways.
 * Copying happens in place through `copyUrl`, while the other rows navigate to further screens of
 * the share stack. A notice about the shop can stand above the rows; it takes both the flag here
 * and the account's settings, which `ShopNotice` checks for itself.
 */
import { Text } from 'react-native';
import { useFlag } from '@/core/flags/useFlag';
import { withoutHttps } from '@/core/urls';
import { useProfileUri } from '@/core/user/useProfileUri';
import { useTranslation } from '@/i18n/useTranslation';
import { ModalScreen, ScreenFrame } from '@/modules/common';
import { ShareRoutes } from '@/navigation/routes/nestedRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { copyUrl } from '../shared/copyUrl';
import { ShareRow } from './parts/ShareRow';
import { IconTile, SocialsTile } from './parts/tiles';
import type { ShareScreenProps } from './ShareScreenProps';
import { ShopNotice } from './ShopNotice';
import { useModalViewed } from './useModalViewed';

/**
 * `navigation` is typed for the main route, so the route names in the rows are checked against
 * `ShareParameters`.
 */
export function ShareView({ navigation }: ShareScreenProps<typeof ShareRoutes.Main>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The whole URL is copied; `withoutHttps` shapes only the text in the row. The press doesn't
  // wait for `copyUrl`, whose outcome shows as a toast.
  const uri = useProfileUri();
  // With the flag off, `ShopNotice` isn't even mounted, whatever the account's settings are.
  const hasShop = useFlag('mobile_store_enabled');
  useModalViewed('Admin Share Your Corvessa Start');

  return (
    <ModalScreen title="ShareScreens:shareYourCorvessa" closeButtonType="close">
      <ScreenFrame>
        {hasShop && <ShopNotice />}
        <Text role="heading" style={styles.sectionTitle}>
          {t('ShareScreens:shareLinkHeader')}
        </Text>
        <ShareRow
          icon={<IconTile name="link" color={ThemedColors.iconLinkEditorActive} />}
          label={t('ShareScreens:copy')}
          description={withoutHttps(uri)}
          onPress={() => void copyUrl(uri)}
        />
        <ShareRow
          icon={<IconTile name="share" />}
          label={t('ShareScreens:shareOptions.shareMyCorvessaTo')}
          onPress={() => navigation.navigate(ShareRoutes.ShareTo)}
        />
        <ShareRow
          icon={<IconTile name="qrCode" />}
          label={t('ShareScreens:shareOptions.myCorvessaQRCode')}
          onPress={() => navigation.navigate(ShareRoutes.QRCode)}
        />
        <Text role="heading" style={styles.sectionTitle}>
          {t('ShareScreens:shareSocialsHeader')}
        </Text>
        <ShareRow
          icon={<SocialsTile />}
          label={t('ShareScreens:shareOptions.addCorvessaToSocials')}
          onPress={() => navigation.navigate(ShareRoutes.SocialPlatforms)}
        />
      </ScreenFrame>
    </ModalScreen>
  );
}

/**
 * `color` follows the spread, so that it wins over one that `SubH2` may bring.
 */
const themedStyles = ThemedStyleSheet.create({
  sectionTitle: {
    ...ThemedFonts.SubH2,
    color: ThemedColors.textSecondary,
    marginTop: Spacing.L,
    marginBottom: Spacing.XS,
    marginHorizontal: Spacing.MD,
  },
});

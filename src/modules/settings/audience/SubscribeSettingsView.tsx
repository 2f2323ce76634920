/*
 * Lets the user switch visitor subscriptions on or off, and shows the link to share while they are
 * on. State and saving come from `useVisitorSubscriptions`: `permission` drives the switch in the
 * header, while `isEnabled` and `followerCount` decide which parts are unfolded. A button leads on
 * to the subscribers chart of the analytics tab.
 */
import { Text, View } from 'react-native';
import { useProfileUri } from '@/core/user/useProfileUri';
import { useTranslation } from '@/i18n/useTranslation';
import { ChartTypeEnum } from '@/modules/analytics/shared/charts';
import { Alert, Button, Collapsible, QueryScreen } from '@/modules/common';
import { CopyLink } from '@/modules/share/shared/CopyLink';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SubHeader } from '../tracking/SubHeader';
import { useVisitorSubscriptions } from './useVisitorSubscriptions';

/** Whether visitors may subscribe, and the link that invites them to. */
export default function SubscribeSettingsView() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // `load` covers the settings query alone. The follower count has a query of its own and reads as
  // 0 until that answers, so the notice can unfold later than the rest of the screen.
  const { load, isEnabled, permission, followerCount } = useVisitorSubscriptions();
  // The notice needs both conditions: with subscriptions on and 12 followers it is open, with 0
  // followers it stays closed although the link shows. Switching off folds up both. They follow
  // `isEnabled`, the value in the cache, and not what the switch shows while a change is being
  // saved.
  return (
    <QueryScreen load={load}>
      <View>
        <SubHeader title={t('Settings:subscribeSettings.subscriberPermissions.subHeading')} choice={permission} />
        <Text style={styles.description}>{t('Settings:subscribeSettings.subscriberPermissions.description')}</Text>
        <Collapsible isOpen={isEnabled && followerCount > 0}>
          <View style={styles.notice}>
            <Alert type="info" message={t('Settings:subscribeSettings.subscriberPermissions.info')} />
          </View>
        </Collapsible>
        <Collapsible isOpen={isEnabled}>
          <SubscribeLink />
        </Collapsible>
        <Button
          fullWidth
          title={t('Settings:subscribeSettings.buttonSeeStats')}
          onPress={openSubscribersChart}
          containerStyles={styles.button}
        />
      </View>
    </QueryScreen>
  );
}

/**
 * Needs nothing from the component, so it lives outside and keeps one identity across renders.
 * Standing below its use is fine, because the name is read when the component renders, after the
 * module has been evaluated.
 */
const openSubscribersChart = () => navigateTo(HomeTabRoutes.Analytics, { activeChart: ChartTypeEnum.Subscribers });

/**
 * The link is the profile's address with `?subscribe` added. This relies on `useProfileUri`
 * returning an address without a query string, since a second question mark would not start
 * another parameter.
 */
function SubscribeLink() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const profileUri = useProfileUri();
  return (
    <View style={styles.link}>
      <Text role="heading" style={styles.title}>
        {t('Settings:subscribeSettings.subscribeLink.subHeading')}
      </Text>
      <Text style={styles.description}>{t('Settings:subscribeSettings.subscribeLink.description')}</Text>
      <CopyLink uri={`${profileUri}?subscribe`} containerStyles={styles.url} />
    </View>
  );
}

/**
 * Both components read these styles. The spacing above the notice and the link is padding inside
 * the collapsible content, so it folds away together with them.
 */
const themedStyles = ThemedStyleSheet.create({
  title: ThemedFonts.SubH2,
  description: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  notice: { paddingTop: Spacing.MD },
  link: { gap: Spacing.XS, paddingTop: Spacing.LG },
  url: { marginTop: Spacing.SM },
  button: { marginTop: Spacing.XL },
});

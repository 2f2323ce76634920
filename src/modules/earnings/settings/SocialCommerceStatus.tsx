/*
 * Tells whether the account is approved for commissions or has lost its access. The caller passes
 * both a loading flag and a status, and loading wins.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, SkeletonLoader } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { SocialCommerceErrorAlert } from './SocialCommerceErrorAlert';

type Props = { isLoading: boolean; status: 'approved' | 'disabled' };

/** Whether the creator may earn commissions. */
export function SocialCommerceStatus({ isLoading, status }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Has to come first: the caller passes "approved" even when it doesn't know the status yet, and
  // the creator would briefly see a success that may not hold.
  if (isLoading)
    return (
      <View style={styles.status}>
        <SkeletonLoader width={150} height={30} />
        <SkeletonLoader width="100%" height={100} />
      </View>
    );
  // The heading stays the same for both statuses. A disabled account gets the alert that leads to
  // the support in place of the success.
  return (
    <View style={styles.status}>
      <Text role="heading" style={styles.title}>
        {t('Settings:shopScreen.socialCommerce.status')}
      </Text>
      {status === 'disabled' ? (
        <SocialCommerceErrorAlert problem="accessRevoked" />
      ) : (
        <Alert
          type="success"
          title={t('Settings:shopScreen.socialCommerce.statusSuccessTitle')}
          message={t('Settings:shopScreen.socialCommerce.statusSuccessMessage')}
        />
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({ status: { gap: Spacing.SMD }, title: ThemedFonts.SubH2 });

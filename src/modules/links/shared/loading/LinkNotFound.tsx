import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { NotFound } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';

/** Takes the place of a screen whose link doesn't exist. */
export function LinkNotFound() {
  const { t } = useTranslation();
  return <NotFound title={t('Global:noLinkFound')} containerStyle={styles.frame} />;
}

const styles = StyleSheet.create({ frame: { paddingHorizontal: Spacing.L } });

import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { FullScreenError } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';

/** Takes the place of a screen whose link doesn't exist. */
export function LinkNotFound() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <FullScreenError
      title={t('Global:noLinkFound')}
      buttonText={t('Global:back')}
      onButtonPress={() => navigation.goBack()}
      containerStyle={styles.frame}
    />
  );
}

const styles = StyleSheet.create({ frame: { paddingHorizontal: Spacing.L } });

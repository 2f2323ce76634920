import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ComingSoon, type ScreenProps } from '@/modules/common';
import type { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = Pick<ScreenProps<typeof RootRoutes.SettingsComingSoon>, 'route'>;

/** Sends the creator to the web admin for a setting that the app doesn't have. */
export default function SettingsComingSoonView({ route }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.screen}>
      <ComingSoon
        heading={t('Settings:comingSoon.page.title')}
        description={t(`Settings:comingSoon.${route.params.type}.description`)}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({ screen: { flex: 1, backgroundColor: ThemedColors.container } });

/*
 * Lays out a row of three buttons with translated titles. Share is the one with a press handler:
 * it opens its route through the imported `navigateTo`, so neither this component nor its parent
 * has to pass a navigation object.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Spacing } from '@/theme/Sizes';
import { ColorWheel } from './ColorWheel';
import { ProfileActionButton } from './ProfileActionButton';

/** The actions below the page preview. Theme and Edit have no screens in this layout yet. */
export function ProfileActions() {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <ProfileActionButton title={t('LinkInBio:theme')} asset={<ColorWheel size={24} />} />
      <ProfileActionButton title={t('LinkInBio:edit')} asset={<Icon name="edit" />} />
      <ProfileActionButton
        title={t('LinkInBio:share')}
        asset={<Icon name="share" />}
        onPress={() => navigateTo(RootRoutes.Share)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Spacing.SM } });

/*
 * Draws the three buttons of the row. Two open the appearance editor at a given tab, and the third
 * navigates to the share route. The avatar mode only changes where the theme button leads.
 */
import { StyleSheet, View } from 'react-native';
import { AvatarMode } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Spacing } from '@/theme/Sizes';
import { openEditor } from '../editor/AppearanceEditorStore';
import { useAvatarMode } from '../shared/useAvatarMode';
import { ColorWheel } from './ColorWheel';
import { ProfileActionButton } from './ProfileActionButton';

/** The actions below the page preview. */
export function ProfileActions() {
  const { t } = useTranslation();
  // Beside a hero picture there are no themes to choose from.
  const isHero = useAvatarMode() === AvatarMode.Hero;
  // With a hero picture the theme button opens Background, in any other mode Themes, under the
  // same title and icon. openEditor works through the editor's store, from which ProfilePreview
  // reads that it is open, so this row needs no link to the preview.
  return (
    <View style={styles.row}>
      <ProfileActionButton
        title={t('LinkInBio:theme')}
        asset={<ColorWheel size={24} />}
        onPress={() => openEditor(isHero ? 'Background' : 'Themes')}
      />
      <ProfileActionButton
        title={t('LinkInBio:edit')}
        asset={<Icon name="edit" />}
        onPress={() => openEditor('Profile')}
      />
      <ProfileActionButton
        title={t('LinkInBio:share')}
        asset={<Icon name="share" />}
        onPress={() => navigateTo(RootRoutes.Share)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Spacing.SM } });

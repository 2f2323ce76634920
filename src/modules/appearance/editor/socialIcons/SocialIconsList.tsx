/*
 * Lists platforms as rows that open the EditSocialIcons page for their type, whether or not the
 * account has an icon there. The saved URL alone decides the mark on the right: an empty one gives
 * the add icon, any other the text that it was added, even if that icon is inactive.
 */
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, MenuListItem, NoResults } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { SocialIconConfig } from '../../shared/socialIcons/getSocialIconsConfig';
import { PlatformIcon } from '../../shared/socialIcons/PlatformIcon';
import { openSubStage } from '../AppearanceEditorStore';

export function SocialIconsList({ platforms }: { platforms: readonly SocialIconConfig[] }) {
  // Without this an empty array, as from a search that matches no name, would leave the page
  // blank.
  if (platforms.length === 0) return <NoResults />;
  // The type is both the key and what the editing page receives, so a platform may occur only once
  // in the list.
  return platforms.map((platform) => (
    <MenuListItem
      key={platform.type}
      hasBorder={false}
      leftIcon={<PlatformIcon platform={platform} />}
      label={platform.name}
      rightIcon={
        platform.url === '' ? (
          <Icon name="add" size={20} color={ThemedColors.iconLinkEditorDefault} />
        ) : (
          <AlreadyAdded />
        )
      }
      onPress={() => openSubStage({ name: 'EditSocialIcons', type: platform.type })}
    />
  ));
}

function AlreadyAdded() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return <Text style={styles.added}>{t('Profile:addSocialIconStage.alreadyAdded')}</Text>;
}

const themedStyles = ThemedStyleSheet.create({
  added: { ...ThemedFonts.P2, color: ThemedColors.success },
});

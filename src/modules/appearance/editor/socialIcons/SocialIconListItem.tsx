/*
 * Shows one saved icon as a row with a grip, its platform and address, and a switch for its
 * visibility. Pressing the middle opens the editor for this type, while the switch saves directly
 * through the shared icon changes. The row keeps no copy of the icon, so it follows whatever its
 * list passes in.
 */
import { Text, View } from 'react-native';
import { DragGrip, Icon, PressableHighlight, Switch, useChoice } from '@/modules/common';
import { parseUrlForDisplay } from '@/modules/links/shared/urls/linkUrls';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { SocialIconConfig } from '../../shared/socialIcons/getSocialIconsConfig';
import { PlatformIcon } from '../../shared/socialIcons/PlatformIcon';
import { useSocialIconChanges } from '../../shared/socialIcons/useSocialIconChanges';
import { openSubStage } from '../AppearanceEditorStore';

export function SocialIconListItem({ socialIconPlatform }: { socialIconPlatform: SocialIconConfig }) {
  const styles = useThemedStyleSheet(themedStyles);
  const { switchIcon } = useSocialIconChanges();
  const { type, name, url, active } = socialIconPlatform;
  // The switch shows this choice and not the stored state, so it turns at once and goes back if
  // the change is refused.
  const visibility = useChoice({
    saved: active,
    // No address is passed on, although the request contains one. The row can therefore not
    // overwrite an edit that is still being saved with the old address it was rendered with.
    save: (isActive) => switchIcon(type, isActive),
    hasOwnQueue: true,
  });
  // Grip, content and switch are siblings, so that dragging or switching doesn't also open the
  // editor. Name and address are cut after one line, which keeps a long address from stretching
  // the row.
  return (
    <View style={styles.row}>
      <DragGrip title={name} size={16} />
      <PressableHighlight onPress={() => openSubStage({ name: 'EditSocialIcons', type })} style={styles.content}>
        <PlatformIcon platform={socialIconPlatform} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text numberOfLines={1} style={styles.url}>
            {parseUrlForDisplay(url, '')}
          </Text>
        </View>
        <Icon name="edit" size={16} />
      </PressableHighlight>
      <Switch size="extra-small" aria-label={name} value={visibility.value} onValueChange={visibility.choose} />
    </View>
  );
}

/**
 * The content takes the remaining width, which pushes the switch to the end of the row.
 */
const themedStyles = ThemedStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.XS,
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.MML,
    backgroundColor: ThemedColors.container,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.SMD, minHeight: 60 },
  texts: { flex: 1 },
  name: { ...ThemedFonts.Button2, lineHeight: 18 },
  url: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
});

/*
 * Renders a fixed row in the music panel, a globe icon in a coloured box beside one translated
 * sentence. It takes no props and handles no presses, so it informs and leads nowhere.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { MusicStreamingServicesColors } from '../../editorStyles';

/** Services are hidden, added and given their own URLs on the web only. */
export function AccessMoreOptions() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.row}>
      <View style={styles.iconBox}>
        <Icon name="globe" size={16} color={ThemedColors.iconOnLightBackground} />
      </View>
      <Text style={styles.text}>{t('ConfigPanel:MUSIC_LINK.accessMoreOptions.title')}</Text>
    </View>
  );
}

/**
 * `flexShrink` lets a long translation wrap inside the row. React Native text doesn't shrink by
 * default, so it would run past the edge beside the icon.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMD },
  iconBox: {
    padding: Spacing.SM,
    borderRadius: BorderRadiuses.SM,
    backgroundColor: MusicStreamingServicesColors.AccessMoreOptions.ButtonColor,
  },
  text: { ...ThemedFonts.P2, flexShrink: 1 },
});

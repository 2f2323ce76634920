/*
 * Draws a pressable row with an icon, a title and a chevron, and a status line under the title
 * while the service is connected. It keeps no state of its own: the caller says whether there is a
 * connection and decides where a press leads.
 */
import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics, Icon, PressableHighlight } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * `isConnected` counts as false when left out, and the row then shows the title alone.
 */
type Props = { text: string; icon: ReactElement; isConnected?: boolean; onPress: () => void };

/** Leads to the settings of a service that the page is connected with. */
export function IntegrationCard({ text, icon, isConnected = false, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The callback comes before the haptic, so an `onPress` that throws gives no feedback.
  function open() {
    onPress();
    Haptics.light();
  }
  return (
    <View style={styles.card}>
      <PressableHighlight onPress={open} style={styles.row}>
        {icon}
        <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.texts}>
          <Text style={styles.title}>{text}</Text>
          {isConnected && <Text style={styles.status}>{t('Settings:analyticsIntegrations.connected')}</Text>}
        </Animated.View>
        <Icon name="chevronRight" size={20} />
      </PressableHighlight>
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width that the icon and the chevron leave, which keeps the chevron
 * at the far edge.
 */
const themedStyles = ThemedStyleSheet.create({
  // Clips the press feedback to the corners.
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ThemedColors.selectionDefaultBorder,
    borderRadius: BorderRadiuses.ML,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD, minHeight: 72, padding: Spacing.MD },
  texts: { flex: 1, gap: Spacing.XXS },
  title: ThemedFonts.SubH2,
  status: { ...ThemedFonts.Micro, color: ThemedColors.textSuccess },
});

/*
 * Draws one tappable row with two translated texts and a picture, and reports the tap before
 * acting on it. The caller supplies translation keys, the tracking title and the action, so the
 * row knows nothing about where it leads. Its look depends only on the pressed state and the
 * theme.
 */
import { Text, View } from 'react-native';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Shadows } from '@/theme/Shadows';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ShopSceneName } from '../shared/illustrations/scenes';
import { ShopIllustration } from '../shared/illustrations/ShopIllustration';
import { trackPress } from '../trackPress';

type Props = { title: TextKey; subtitle: TextKey; picture: ShopSceneName; eventTitle: string; onPress: () => void };

/** One of the first steps in an empty shop. The card gives way under the finger. */
export function ShopEmptyStateAction({ title, subtitle, picture, eventTitle, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);

  // Tracks first, so that the press is recorded before onPress takes the creator elsewhere.
  function open() {
    trackPress(eventTitle);
    onPress();
  }

  // The pressed style replaces the raised one instead of adding to it: the shadow goes while the
  // card moves down by 2.
  return (
    <Pressable
      role="button"
      onPress={open}
      style={({ pressed }) => [styles.card, pressed ? styles.pressed : styles.raised]}
    >
      <View style={styles.texts}>
        <Text style={styles.title}>{t(title)}</Text>
        <Text style={styles.subtitle}>{t(subtitle)}</Text>
      </View>
      <ShopIllustration name={picture} width={96} />
    </Pressable>
  );
}

/**
 * The texts take the width that the picture leaves, and a long translation makes the card grow
 * beyond its minimum height.
 */
const themedStyles = ThemedStyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.MD,
    minHeight: 128,
    padding: Spacing.MD,
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.container,
  },
  raised: Shadows.Light,
  pressed: { transform: [{ translateY: 2 }] },
  texts: { flex: 1, gap: Spacing.XS },
  title: ThemedFonts.SubH1,
  subtitle: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
});

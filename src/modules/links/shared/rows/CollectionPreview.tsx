/*
 * Draws up to two members as bordered boxes, each with a title and a URL cut to one line, and lays
 * a gradient over the last box. The gradient ends in the row's own background colour, so the box
 * seems to dissolve into the row.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { LinearGradient } from '@/modules/common';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { ColorUtils } from '@/theme/ColorUtils';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { LinkMember } from '../Link';
import { parseUrlForDisplay } from '../urls/linkUrls';
import { subline } from './rowStyles';

/** A collection's first two links. The last one fades out. */
export function CollectionPreview({ members }: { members: readonly LinkMember[] }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // With a single member that one is also the last, so it fades.
  const shown = members.slice(0, 2);
  return (
    <View style={styles.list}>
      {shown.map(({ id, title, url }) => (
        <View key={id} style={styles.link}>
          <Text numberOfLines={1} style={styles.title}>
            {title || t('LinksList:groupPlaceholderTitle')}
          </Text>
          <Text numberOfLines={1} style={styles.url}>
            {parseUrlForDisplay(url, t('LinksList:groupPlaceholderUrl'))}
          </Text>
          {id === shown.at(-1)?.id && <Fade />}
        </View>
      ))}
    </View>
  );
}

function Fade() {
  const styles = useThemedStyleSheet(themedStyles);
  // The token is resolved for the current colour scheme and split into numbers, because the
  // gradient needs the same colour at several opacities.
  const [red, green, blue] = ColorUtils.getRgbColorFromHex(getColor(ThemedColors.container, useColorScheme()));
  // A white container gives rgba(255, 255, 255, 0) up to rgba(255, 255, 255, 1). The first two
  // stops are taken out by name so that the type of `colors` shows at least two entries; `map`
  // alone returns an array of unknown length. The list has four, so the fallbacks below only
  // satisfy the compiler.
  const [first, second, ...others] = [0, 0.45, 0.9, 1].map((opacity) => `rgba(${red}, ${green}, ${blue}, ${opacity})`);
  return <LinearGradient colors={[first ?? '', second ?? '', ...others]} style={styles.fade} />;
}

/**
 * The border's width and the fade's inset belong together: an absolute child is placed inside the
 * border, so it must reach out by that width to cover it.
 */
const themedStyles = ThemedStyleSheet.create({
  list: { gap: Spacing.SM, marginTop: Spacing.SMD },
  link: {
    gap: Spacing.XS,
    paddingHorizontal: Spacing.SMD,
    paddingVertical: Spacing.SM,
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.SSM,
  },
  title: ThemedFonts.SubH2,
  url: subline,
  // Covers the border too.
  fade: { position: 'absolute', inset: -1 },
});

/*
 * Shows a card with a picture, a title and a message in place of a chart or table that has no
 * data. The `type` is the only input: it becomes part of the translation keys that give the title,
 * the message and the address of the help article. Pressing the link in the message opens that
 * address. The picture is drawn from the palette's colours and is the same for each type.
 */
import { Text, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { Anchor, usePalette } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ChartType } from './ChartType';

/**
 * Each value is used as it stands in the keys `Analytics:noData.<type>.title`, `.message` and
 * `.ctaUrl`, so a new one needs all three translations.
 */
export type NoDataType = ChartType | 'email' | 'sms' | 'commerce' | 'per-link-classic' | 'per-link-commerce';

/** The empty state of a chart or table, with a link to the help article about it. */
export function NoDataFound({ type }: { type: NoDataType }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The address is a translation too, so a language can have its own article. It is looked up on
  // the press.
  const openHelp = () => Linking.openURL(t(`Analytics:noData.${type}.ctaUrl`));
  return (
    <View testID="no-data-found" style={styles.card}>
      <EmptyChart />
      <Text role="heading" style={styles.title}>
        {t(`Analytics:noData.${type}.title`)}
      </Text>
      <Text style={styles.message}>
        <RichText text={`Analytics:noData.${type}.message`} components={{ 1: <Anchor onPress={openHelp} /> }} />
      </Text>
    </View>
  );
}

/** Blank bars under a magnifying glass. */
function EmptyChart() {
  const { ground, accent, paper, glow } = usePalette();
  // Later shapes cover earlier ones. The lens overlaps the top of the middle bar, and its tint has
  // an opacity of only 0.2, so an opaque circle in `paper` goes below it to hide the bar. Screen
  // readers skip the picture, as the title and the message carry the meaning.
  return (
    <Svg width={80} height={80} viewBox="0 0 80 80" aria-hidden>
      <Rect x={4} y={46} width={15} height={28} rx={4} fill={ground} />
      <Rect x={24} y={28} width={15} height={46} rx={4} fill={ground} />
      <Rect x={44} y={54} width={15} height={20} rx={4} fill={ground} />
      <Circle cx={50} cy={26} r={17} fill={paper} />
      <Circle cx={50} cy={26} r={17} fill={accent} fillOpacity={0.2} stroke={accent} strokeWidth={5} />
      <Path d="m63 39 11 12" stroke={accent} strokeWidth={7} strokeLinecap="round" />
      <Path d="M41 23c1-4 5-7 10-7" stroke={paper} strokeWidth={3.5} strokeLinecap="round" fill="none" />
      <Path d="m14 12 2.5 6.5L23 21l-6.5 2.5L14 30l-2.5-6.5L5 21l6.5-2.5Z" fill={glow} />
    </Svg>
  );
}

const themedStyles = ThemedStyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.MD,
    paddingVertical: Spacing.LG,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.container,
  },
  title: { ...ThemedFonts.SubH1, marginTop: Spacing.MD, textAlign: 'center' },
  message: { ...ThemedFonts.P2, marginTop: Spacing.SM, color: ThemedColors.textSecondary, textAlign: 'center' },
});

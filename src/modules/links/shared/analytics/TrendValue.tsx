/*
 * Renders a link's figure as text and, next to it, an arrow turned up or down. The figures arrive
 * ready-made in `trendData`; nothing is fetched here. `formatTotal` picks the number format from
 * the link type, while `buildArrowConfig` decides from trend and value whether an arrow appears
 * and how it looks. Both parts are returned in a fragment, so the parent has to supply the row
 * layout.
 */
import { Text, View } from 'react-native';
import { getCurrencySymbol } from '@/core/money';
import { formatValue } from '@/modules/analytics/shared/formatValue';
import { Icon } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, FontSize } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { isPaymentLink } from '../rules/linkRules';
import { buildArrowConfig } from './trends';
import type { TrendLink, PerLinkTrendData } from './usePerLinkTrendData';

type Props = { link: TrendLink; trendData: PerLinkTrendData; arrowTestID?: string };

/** A link's abbreviated lifetime clicks or payments, with an arrow for the trend. Nothing while they aren't known. */
export function TrendValue({ link, trendData: { trend, value, currency }, arrowTestID }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  // Compares with undefined, because a total of 0 is a known figure and is still shown as text.
  if (value === undefined) return null;
  const { rotation, fill, shouldShowArrow } = buildArrowConfig(trend, value);
  return (
    <>
      <Text style={styles.value}>{formatTotal(link, value, currency)}</Text>
      {shouldShowArrow && (
        <View testID={arrowTestID} style={[styles.arrow, { transform: [{ rotate: rotation }, { scale: 0.8 }] }]}>
          <Icon name="arrowUp" size={FontSize.ExtraSmall} color={fill} strokeWidth={4} />
        </View>
      )}
    </>
  );
}

export function formatTotal({ type }: TrendLink, value: number, currency: string | undefined): string {
  // A currency passed for a link that isn't a payment link is ignored.
  if (!isPaymentLink(type)) return formatValue(value, 'count', true);
  return `${getCurrencySymbol(currency)}${formatValue(value, 'currency', true)}`;
}

const themedStyles = ThemedStyleSheet.create({
  value: {
    fontFamily: FontFamily.SemiBold,
    fontSize: FontSize.ExtraSmall,
    lineHeight: 16,
    color: ThemedColors.textSecondary,
  },
  arrow: { marginLeft: Spacing.XXS },
});

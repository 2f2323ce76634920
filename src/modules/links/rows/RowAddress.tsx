/*
 * Shows a link's address in shortened form, with room for a badge beside it. The text is cut to
 * one line, and the colour for errors marks an unsafe address.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { parseUrlForDisplay } from '../shared/addresses/linkAddresses';
import { subline } from './rowStyles';

type Props = {
  url: string | null;
  /**
   * Decided by the caller. Left out, the address keeps its normal colour.
   */
  isUnsafe?: boolean;
  /** Stands at the right end. */
  badge?: ReactNode;
};

/** Where a link leads, in one line under its title. */
export function RowAddress({ url, isUnsafe = false, badge }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.line}>
      <Text accessibilityLabel="URL Text Field" numberOfLines={1} style={[styles.address, isUnsafe && styles.unsafe]}>
        {parseUrlForDisplay(url, t('LinksList:placeholderUrl'))}
      </Text>
      {badge}
    </View>
  );
}

/**
 * The minimum height keeps the line as high with a late badge as without, up to 18 points.
 * `flexShrink` lets a long address give way to the badge, and `unsafe` comes after `address` in
 * the style list to override its colour.
 */
const themedStyles = ThemedStyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 18, marginTop: Spacing.SM },
  address: { ...subline, flexShrink: 1 },
  unsafe: { color: ThemedColors.textError },
});

/*
 * Lays out a link's URL and optional extra content side by side. The URL goes through
 * `parseUrlForDisplay` together with a translated placeholder, and an unsafe link gets the error
 * colour on the text alone.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { parseUrlForDisplay } from '../urls/linkUrls';
import { subline } from './rowStyles';

type Props = {
  url: string | null;
  isUnsafe?: boolean;
  /** Rendered beside the URL. */
  children?: ReactNode;
};

/** The link's URL, on one line below its title. */
export function RowUrl({ url, isUnsafe = false, children }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.line}>
      <Text testID="URL Text Field" numberOfLines={1} style={[styles.url, isUnsafe && styles.unsafe]}>
        {parseUrlForDisplay(url, t('LinksList:placeholderUrl'))}
      </Text>
      {children}
    </View>
  );
}

/**
 * `flexShrink` makes a long URL truncate instead of pushing the children out of the line.
 * `minHeight` is a floor, so taller children can still stretch it.
 */
const themedStyles = ThemedStyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 18, marginTop: Spacing.SM },
  url: { ...subline, flexShrink: 1 },
  unsafe: { color: ThemedColors.textError },
});

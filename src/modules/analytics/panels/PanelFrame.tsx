/*
 * Lays out a panel according to the state of its request. The chart type picks the title, the help
 * link and the kind of empty card. Below them stands one of four bodies, provided that loading and
 * failure are never both set: with both, the spinner and the error would appear together.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, HelpLink } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { NoDataFound } from '../shared/NoDataFound';
import { Card } from './Card';
import { CouldNotLoadData } from './CouldNotLoadData';
import type { PanelRequest } from './PanelProps';

type Props = PropsWithChildren<{
  request: PanelRequest;
  /**
   * Only looked at after a successful load, so a panel may derive it from data that is still
   * undefined. Without it, the children are shown.
   */
  isEmpty?: boolean;
  /** Between the title and the cards, whatever the state. */
  notice?: ReactNode;
}>;

/** A panel's title with its help link, and below it the spinner, the error, the empty card or the panel's cards. */
export function PanelFrame({ request, isEmpty = false, notice, children }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { chartType, isLoading, hasFailed, onRetry } = request;
  // Comes from the translations, so the address can differ by chart and by language.
  const helpUrl = t(`Analytics:listConfig.${chartType}.helpLink`);
  // The caller creates the children on each render, even when they aren't shown, so building them
  // must work without data. They unmount while a retry is loading and lose any state of their own.
  return (
    <View style={styles.panel}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {t(`Analytics:listConfig.${chartType}.title`)}
        </Text>
        {helpUrl !== '' && <HelpLink href={helpUrl} />}
      </View>
      {notice}
      {isLoading && (
        <Card>
          <View testID="loading" style={styles.loading}>
            <ActivityIndicator aria-label={t('Global:loading')} themedColor={ThemedColors.iconLinkEditorDefault} />
          </View>
        </Card>
      )}
      {hasFailed && <CouldNotLoadData onRetry={onRetry} />}
      {!isLoading &&
        !hasFailed &&
        (isEmpty ? <NoDataFound type={chartType} /> : <View style={styles.cards}>{children}</View>)}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  panel: { gap: Spacing.SMD },
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { ...ThemedFonts.LinkBlockTitle2, flexShrink: 1 },
  cards: { gap: Spacing.MD },
  loading: { justifyContent: 'center', minHeight: 300 },
});

/*
 * Draws the clicked links as a table of titles and counts. The table cuts its rows to a count that
 * grows in batches, and decides for each whether the title is known, pending or unavailable. The
 * memoised rows get plain values, so those already drawn are skipped when the next batch arrives.
 */
import { memo, useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { SkeletonLoader } from '@/modules/common';
import type { LinkMember } from '@/modules/links/shared/Link';
import { titleOrUrl } from '@/modules/links/shared/urls/linkUrls';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { formatValue } from '../../shared/formatValue';

type Props = {
  /** `link` is undefined if it isn't among the account's active links, or not yet loaded. */
  rows: readonly { id: number; link?: LinkMember; clicks: number }[];
  /**
   * Tells the two reasons for a missing `link` apart: true gives a skeleton, false the text for an
   * unknown title.
   */
  isLoadingTitles: boolean;
};

export function TopLinksTable({ rows, isLoadingTitles }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const renderedCount = useGrowingCount(rows.length);
  // Applies only to rows without a link; a link that is already known shows its title even while
  // others load.
  const unknownTitle = isLoadingTitles ? undefined : t('Analytics:top-links.unknownLinkTitle');
  // `isLast` is judged by the full length, not by the rendered part: of 100 rows, the 40th keeps
  // its divider while it is the last one drawn. The empty column header stands above the titles,
  // so that there are as many headers as cells.
  return (
    <View role="table">
      <View role="row" style={styles.header}>
        <View role="columnheader" />
        <Text role="columnheader" style={styles.columnName}>
          {t('Analytics:top-links.clicksHeader')}
        </Text>
      </View>
      {rows.slice(0, renderedCount).map(({ id, link, clicks }, index) => (
        <TopLinkRow
          key={id}
          title={link ? titleOrUrl(link) : unknownTitle}
          isActive={Boolean(link?.title)}
          clicks={clicks}
          isLast={index === rows.length - 1}
        />
      ))}
    </View>
  );
}

/**
 * With 100 links the count goes 40, 80, 120 and stops there; `slice` tolerates a count beyond the
 * end.
 */
const BATCH_SIZE = 40;

/** Counts up to `total`, so that a long list is rendered over several frames. */
function useGrowingCount(total: number): number {
  const [count, setCount] = useState(BATCH_SIZE);
  // Each new count runs the effect again, which stops or plans one more batch. The cleanup cancels
  // a planned batch when the total changes or the table unmounts. The count doesn't shrink, so a
  // list that gets shorter stays fully rendered.
  useEffect(() => {
    if (count >= total) return;
    const timer = setTimeout(() => setCount(count + BATCH_SIZE));
    return () => clearTimeout(timer);
  }, [count, total]);
  return count;
}

type RowProps = {
  /** Undefined while it is loading. */
  title?: string;
  /**
   * False also for a known link without a title, so what `titleOrUrl` returns for it appears in
   * the secondary colour.
   */
  isActive: boolean;
  clicks: number;
  isLast: boolean;
};

/**
 * Memo compares strings, numbers and booleans here, so a row with equal values is skipped although
 * the `rows` array is new.
 */
const TopLinkRow = memo(function TopLinkRow({ title, isActive, clicks, isLast }: RowProps) {
  const styles = useThemedStyleSheet(themedStyles);
  // `accessible` makes the row a single element for screen readers, which read title and clicks
  // together.
  return (
    <View role="row" accessible style={[styles.row, !isLast && styles.divided]}>
      <View role="rowheader" style={styles.titleCell}>
        {title === undefined ? (
          <SkeletonLoader width="70%" height={14} />
        ) : (
          <Text numberOfLines={2} style={[styles.title, !isActive && styles.inactive]}>
            {title}
          </Text>
        )}
      </View>
      <Text role="cell" style={styles.clicks}>
        {formatValue(clicks, 'count', true)}
      </Text>
    </View>
  );
});

/**
 * Tabular figures are equally wide, so the digits of the right-aligned counts line up from row to
 * row.
 */
const themedStyles = ThemedStyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  columnName: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD, paddingVertical: Spacing.MD },
  divided: { borderBottomWidth: 1, borderBottomColor: ThemedColors.border },
  // As high as a line of text, so that nothing moves when the title arrives.
  titleCell: { flex: 1, justifyContent: 'center', minHeight: ThemedFonts.P2.lineHeight },
  title: ThemedFonts.P2,
  inactive: { color: ThemedColors.textSecondary },
  clicks: { ...ThemedFonts.P2, textAlign: 'right', fontVariant: ['tabular-nums'] },
});

/*
 * Gives the collections and posts panels one common frame. While the list loads, a skeleton
 * replaces everything, title and button included; afterwards the frame gets the failure flag and
 * the retry function along with the header and the caller's rows.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Button, SectionFrame, SkeletonLoader, type LoadState } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * The title arrives translated and with its count already filled in, so callers must compute it
 * even while their list is undefined.
 */
type Props = { load: LoadState; title: string; addButton: string; onAdd: () => void; children: ReactNode };

/** The collections or posts that contain a product, and a button that adds it to more. */
export function GroupsPanel({ load, title, addButton, onAdd, children }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  if (load.isLoading) return <SkeletonLoader width="100%" height={96} />;
  return (
    <SectionFrame isInline hasFailed={load.hasFailed} onRetry={load.onRetry}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Button
          type="outline"
          title={addButton}
          onPress={onAdd}
          containerStyles={styles.button}
          titleStyles={styles.buttonTitle}
        />
      </View>
      {children}
    </SectionFrame>
  );
}

/**
 * The title may shrink, so a long translation wraps instead of pushing the button out of the row.
 */
const themedStyles = ThemedStyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.SM },
  title: { ...ThemedFonts.SubH1, flexShrink: 1 },
  button: { minHeight: 40, paddingVertical: 0 },
  buttonTitle: ThemedFonts.Button2,
});

/*
 * Builds an action sheet with a preview of a shop item above its link row, whose button both
 * shares and copies. `useShareItemSheet` prepares the sheet during render and returns the function
 * that opens it; `ShareItem` is the content and can also be used by itself.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics, useActionSheet } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ShortLinkTarget } from './shortLinkRequests';
import { ShortLinkRow } from './ShortLinkRow';

type Options = { target: ShortLinkTarget; id: string; headerText: string; previewCard: ReactNode };

/** Returns the function that opens the sheet for sharing an item of the shop. */
export function useShareItemSheet({ headerText, ...content }: Options): () => void {
  // `headerText` belongs to the sheet's frame, and the other options go to `ShareItem`. The link
  // is requested when that content mounts, not when this hook is called.
  const { showActionSheet } = useActionSheet({ headerText, children: () => <ShareItem {...content} /> });
  return () => {
    Haptics.light();
    showActionSheet();
  };
}

/** What the item looks like, and its short link to share. */
export function ShareItem({ target, id, previewCard }: Omit<Options, 'headerText'>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.content}>
      <View style={styles.card}>{previewCard}</View>
      <Text style={styles.caption}>{t('Shop:shareALink')}</Text>
      <ShortLinkRow target={target} id={id} shares />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  content: { gap: Spacing.MD, padding: Spacing.MD },
  card: { alignItems: 'center' },
  caption: { ...ThemedFonts.SubH2, textAlign: 'center' },
});

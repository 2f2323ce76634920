/*
 * Builds the page shown after a collection or post has been saved. The kind and the published flag
 * pick the title, the kind and id select the preview card, and a published group also gets the row
 * with its short link.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingAnimation } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { GroupPreviewCard } from '../cards/GroupPreviewCard';
import type { GroupKind } from '../shared/GroupKind';
import { ShortLinkRow } from '../shortLinks/ShortLinkRow';
import { ShopSheetPage } from './ShopSheetPage';

/**
 * Looked up by kind, then by state: a post with isPublished false gives titles.post.draft, which
 * is 'Shop:post.postDrafted'.
 */
const titles = {
  collection: { published: 'Shop:collection.collectionAdded', draft: 'Shop:collection.collectionDrafted' },
  post: { published: 'Shop:post.postPublished', draft: 'Shop:post.postDrafted' },
} as const;

/**
 * The id must belong to the given kind, since the card and the link row receive the two together.
 */
type Props = { kind: GroupKind; id: string; isPublished: boolean };

/** Confirms that a collection or post was published, with its link to share, or that its draft was saved. */
export function GroupAddedView({ kind, id, isPublished }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <ShopSheetPage title={t(titles[kind][isPublished ? 'published' : 'draft'])} hasDivider>
      <View style={styles.content}>
        <FloatingAnimation containerStyles={styles.card}>
          <GroupPreviewCard kind={kind} id={id} />
        </FloatingAnimation>
        {isPublished && <ShortLinkRow target={kind} id={id} />}
      </View>
    </ShopSheetPage>
  );
}

const themedStyles = ThemedStyleSheet.create({
  content: { gap: Spacing.L, paddingHorizontal: Spacing.MD, paddingVertical: Spacing.L },
  card: { alignItems: 'center' },
});

/*
 * Looks up a collection or post by kind and id and draws a preview of it that has no press
 * handlers of its own. A collection becomes a bordered card with its picture strip, title and
 * product count; anything else found is drawn as a post, with its media and product thumbnails.
 * Both paths reuse the components of the storefront cards, so a change to those shows up here too.
 */
import { Text, View } from 'react-native';
import type { CollectionFragment } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useProductGroup } from '../groups/useProductGroup';
import type { GroupKind } from '../shared/GroupKind';
import { CollectionPictures } from './CollectionPictures';
import { ThumbnailGallery } from './ThumbnailGallery';
import { UgcCard } from './UgcCard';

/** What a collection or post looks like, for where it is shared. */
export function GroupPreviewCard({ kind, id }: { kind: GroupKind; id: string }) {
  const group = useProductGroup(kind, id);
  // Without a record the preview takes up no space at all, so the place that shows it has to cope
  // with nothing being rendered.
  if (!group) return null;
  // The branch follows the type of the record that was found, not the kind prop. It also narrows
  // the type, which lets the code below read ugcContent.
  if (group.__typename === 'CommerceCollection') return <CollectionPreview collection={group} />;
  // Only the first media entry is used. If the list is null or empty, the source is undefined and
  // UgcCard draws its video icon instead.
  return (
    <UgcCard thumbnailSrc={group.ugcContent?.[0]?.thumbnailSrc}>
      <ThumbnailGallery products={group.storeProducts} />
    </UgcCard>
  );
}

function CollectionPreview({ collection }: { collection: CollectionFragment }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.card}>
      <View style={styles.pictures}>
        <CollectionPictures products={collection.storeProducts} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {collection.title}
        </Text>
        <Text style={styles.count}>
          {t('ShopCollection:productDescription', { count: collection.storeProducts?.length ?? 0 })}
        </Text>
      </View>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  card: {
    maxWidth: '100%',
    minWidth: 200,
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.container,
    overflow: 'hidden',
  },
  pictures: { alignItems: 'center', backgroundColor: ThemedColors.sectionStyleFill },
  texts: { alignItems: 'center', gap: Spacing.XS, padding: Spacing.SMD },
  title: { ...ThemedFonts.SubH2, textAlign: 'center' },
  count: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
});

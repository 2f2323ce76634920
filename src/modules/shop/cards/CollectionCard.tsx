/*
 * Draws one collection as a card with its pictures, a drag grip, its title, counts and a
 * visibility switch. What the switch shows is derived from two sources: the collection's own
 * active flag and the active flags of its products. The same rule is applied to the value reported
 * after a save, so the switch and the record tell the same story. A collection that lacks a title
 * or products gets a warning on the card, and that warning also disables the switch.
 */
import { Text, View } from 'react-native';
import type { CollectionFragment } from '@/api/generated/types';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useTranslation } from '@/i18n/useTranslation';
import { closeOpenRow, DragGrip } from '@/modules/common';
import { RowHead } from '@/modules/links/shared/rows/RowHead';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { openGroup } from '../groups/openGroup';
import { useGroupChanges } from '../groups/useGroupChanges';
import { ClicksChip } from './ClicksChip';
import { CollectionPictures } from './CollectionPictures';
import { ItemCard, type CardNotice } from './ItemCard';
import { VisibilitySwitch } from './VisibilitySwitch';

/** A collection on the storefront. A tap opens it, or the product whose picture is under the finger. */
export function CollectionCard({ collection }: { collection: CollectionFragment }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { edit } = useGroupChanges('collection');
  const { id, title, active, storeProducts, analytics } = collection;
  const products = storeProducts ?? [];
  // One active product is enough. A null or empty product list gives false, so such a collection
  // counts as hidden whatever its own flag says.
  const hasVisibleProduct = products.some((product) => product.active);
  const notice = noticeFor(collection);

  function open() {
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'Button',
      interactionFeatures: { eventTitle: 'CollectionCardTapped' },
    });
    closeOpenRow();
    openGroup('collection', id);
  }

  /** With all of its products hidden, a collection stays hidden too. */
  async function save(isVisible: boolean) {
    const result = await edit(id, { active: isVisible });
    // Reports the resulting visibility, not the flag that was sent. Turning on a collection with
    // two inactive products sends active: true but reports false, which is also what isVisible
    // works out to below. A result without data is handed on unchanged.
    return result.data ? { stored: { value: isVisible && hasVisibleProduct } } : result;
  }

  return (
    <ItemCard onPress={open} notice={notice}>
      <CollectionPictures products={products} arePressable />
      <View style={styles.details}>
        <DragGrip title={title} testID="Drag Collection Icon" />
        <View style={styles.head}>
          <RowHead
            title={title}
            placeholder={t('ShopCollection:placeholderTitle')}
            onPress={open}
            control={
              <VisibilitySwitch
                item={collection}
                isVisible={Boolean(active) && hasVisibleProduct}
                disabled={Boolean(notice)}
                save={save}
              />
            }
          >
            <View style={styles.facts}>
              <Text style={styles.count}>{t('ShopCollection:productDescription', { count: products.length })}</Text>
              <ClicksChip analytics={analytics} />
            </View>
          </RowHead>
        </View>
      </View>
    </ItemCard>
  );
}

/** A collection can only be shown with a title and a product. */
function noticeFor({ title, storeProducts }: CollectionFragment): CardNotice | undefined {
  // The title is checked first, so a collection with neither a title nor products shows only the
  // title warning. An empty title counts as missing, just like null.
  if (!title) return { type: 'warning', text: 'ShopCollection:emptyTitleAlert' };
  if (!storeProducts?.length) return { type: 'warning', text: 'ShopCollection:emptyCollectionAlert' };
  return undefined;
}

const themedStyles = ThemedStyleSheet.create({
  details: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.SMD, paddingRight: Spacing.SMD },
  head: { flex: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.SM, marginTop: Spacing.XS },
  count: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
});

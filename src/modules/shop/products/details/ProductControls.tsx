/*
 * Puts the edit button, the share button and a menu with copy and delete in the header of a
 * product's details. All of them work on the same accountProductId: the short link, the share
 * sheet and the deletion are each set up with it during render, and the buttons only trigger them.
 * Deleting also closes the screens about this product, so this row can disappear as a result.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, EllipsisButton, Haptics, Icon, PopupMenu, ShareButton, type MenuAction } from '@/modules/common';
import { copyUrl } from '@/modules/share/shared/copyUrl';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { ShopProduct } from '../../shared/ShopProduct';
import { useShareItemSheet } from '../../shortLinks/useShareItemSheet';
import { useShopShortLink } from '../../shortLinks/useShopShortLink';
import { ProductSummary } from './ProductSummary';
import { useDeletion } from './useDeletion';

/** Edits, shares, copies and deletes a product. */
export function ProductControls({ product }: { product: ShopProduct }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { accountProductId: id } = product;
  const { shortLink } = useShopShortLink('product', id);
  const askToDelete = useDeletion(id);
  // The sheet previews the product with the same summary as the details screen, stacked so that
  // the texts are centred under the picture.
  const openShareSheet = useShareItemSheet({
    target: 'product',
    id,
    headerText: t('Shop:shareProduct'),
    previewCard: <ProductSummary product={product} isStacked />,
  });

  function edit() {
    Haptics.light();
    navigateTo(RootRoutes.EditShopProduct, {
      inputProduct: product,
      analyticsValues: { product, isEditing: true },
    });
  }

  // Copying stays disabled as long as there is no short link to copy, while deleting doesn't
  // depend on it.
  const actions: MenuAction<'copy' | 'delete'>[] = [
    { id: 'copy', title: t('Global:share.copyButton'), icon: 'copy', isDisabled: !shortLink },
    { id: 'delete', title: t('Global:delete'), icon: 'trash', isDestructive: true },
  ];
  // The keys must match the ids in actions, because the menu's choice is looked up here and called
  // straight away.
  const onSelect = {
    copy: () => void copyUrl(shortLink, 'Global:share.copyAlertSuccess'),
    delete: () => void askToDelete(),
  };

  return (
    <View style={styles.row}>
      <Button
        type="outline"
        Icon={EditIcon}
        removeSpacing
        aria-label={t('Global:edit')}
        onPress={edit}
        containerStyles={styles.edit}
      />
      <ShareButton aria-label={t('Shop:shareProduct')} inputOnPress={openShareSheet} />
      <PopupMenu actions={actions} onSelect={(action) => onSelect[action]()}>
        <EllipsisButton widthHeight={40} />
      </PopupMenu>
    </View>
  );
}

/**
 * Kept outside the component so that its identity is stable; a new function on each render would
 * make React mount the icon anew.
 */
const EditIcon = () => <Icon name="edit" size={20} />;

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SM },
  edit: { width: 40, height: 40, padding: 0, borderColor: ThemedColors.border },
});

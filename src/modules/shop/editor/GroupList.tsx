/*
 * Lays out the editor as a single draggable list of products, with media, title and products
 * header scrolling along as the list's header. It keeps no state: the editors pass in the data and
 * are told of moves and refreshes through callbacks. Adding and editing products happen on other
 * screens, which learn from the id or the editor key which group they work on. What differs
 * between kinds, such as whether there is media, comes from groupKinds.
 */
import type { ComponentProps, ComponentRef, Ref } from 'react';
import { Keyboard, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DragList, FooterFrame, type Move } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { GroupKind } from '../shared/GroupKind';
import type { ShopProduct } from '../shared/ShopProduct';
import { AddProductButton } from './AddProductButton';
import { groupKinds } from './groupKinds';
import { MediaSection, type Media } from './MediaSection';
import { ProductRow } from './ProductRow';
import { ProductsHeader } from './ProductsHeader';
import { TitleField, type TitleFieldProps } from './TitleField';

/**
 * The handle of the list for products, for editors that pass a ref.
 */
export type GroupListRef = ComponentRef<typeof DragList<ShopProduct>>;

type Props = Pick<ComponentProps<typeof FooterFrame>, 'footer'> & {
  ref?: Ref<GroupListRef>;
  kind: GroupKind;
  /** Missing for a new one, which is known by the key of its editor's route. */
  id?: string;
  editorKey?: string;
  title: TitleFieldProps;
  media: readonly Media[];
  products: readonly ShopProduct[];
  /**
   * The product is named by its accountProductId, not by the id that keys the rows. The positions
   * are indexes in products.
   */
  onMoveProduct: (move: { accountProductId: string; from: number; to: number }) => void;
  onRefresh: () => Promise<unknown>;
};

/** What the editors of a new and of a saved collection or post have in common: its products, with the rest above them. */
export function GroupList({
  ref,
  kind,
  id,
  editorKey,
  title,
  media,
  products,
  onMoveProduct,
  onRefresh,
  footer,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const { hasMedia, openProductEditor } = groupKinds[kind];

  function addProducts() {
    Keyboard.dismiss();
    // A saved group is found by collectionId. For a new one that is undefined, and editorKey tells
    // where the picked products belong. Posts use the same mode and are told apart by isPost.
    navigateTo(RootRoutes.AddProducts, {
      addMode: { type: 'collection', collectionId: id, editorKey, isPost: kind === 'post' },
    });
  }

  function editProducts() {
    Keyboard.dismiss();
    openProductEditor(id, editorKey);
  }

  // The bottom inset is added only without a footer, when the list itself reaches the screen's
  // lower edge. With an inset of 34 the padding is then MD plus 34, otherwise just MD.
  return (
    <View style={styles.screen}>
      <FooterFrame footer={footer} hasFooterDivider hasSlidingFooter>
        <DragList
          ref={ref}
          hasFields
          onRefresh={onRefresh}
          items={products}
          keyOf={keyOfProduct}
          renderItem={renderProduct}
          onMove={({ item, from, to }: Move<ShopProduct>) =>
            onMoveProduct({ accountProductId: item.accountProductId, from: from.index, to: to.index })
          }
          sideSpacing={Spacing.SM}
          ListHeaderComponent={
            <View style={styles.header}>
              {hasMedia && <MediaSection postId={id} editorKey={editorKey} media={media} />}
              <TitleField kind={kind} {...title} />
              <ProductsHeader isEmpty={products.length === 0} onAdd={addProducts} onEdit={editProducts} />
            </View>
          }
          ListEmptyComponent={
            <View style={styles.empty}>
              <AddProductButton onPress={addProducts} />
            </View>
          }
          contentContainerStyle={{ paddingBottom: Spacing.MD + (footer ? 0 : bottom) }}
        />
      </FooterFrame>
    </View>
  );
}

/**
 * Both functions stand outside the component, so the list gets the same ones on each render.
 */
const keyOfProduct = ({ id }: ShopProduct) => id;
const renderProduct = ({ item }: { item: ShopProduct }) => <ProductRow product={item} />;

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  header: { gap: Spacing.MD, padding: Spacing.MD },
  empty: { paddingHorizontal: Spacing.MD },
});

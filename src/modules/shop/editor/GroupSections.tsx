import { Keyboard } from 'react-native';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { GroupKind } from '../shared/GroupKind';
import type { ShopProduct } from '../shared/ShopProduct';
import { groupKinds } from './groupKinds';
import { MediaSection, type Media } from './MediaSection';
import { ProductsSection, type ProductMove } from './ProductsSection';
import { TitleField, type TitleFieldProps } from './TitleField';

type Props = {
  kind: GroupKind;
  /** Missing for a new one, which is known by the key of its editor's route. */
  id?: string;
  editorKey?: string;
  title: TitleFieldProps;
  media: readonly Media[];
  products: readonly ShopProduct[];
  onMoveProduct: (move: ProductMove) => void;
};

/** What the editors of a new and of a saved collection or post have in common. */
export function GroupSections({ kind, id, editorKey, title, media, products, onMoveProduct }: Props) {
  const { hasMedia, openProductEditor } = groupKinds[kind];

  function addProducts() {
    Keyboard.dismiss();
    navigateTo(RootRoutes.AddProducts, {
      addMode: { type: 'collection', collectionId: id, editorKey, isPost: kind === 'post' },
    });
  }

  function editProducts() {
    Keyboard.dismiss();
    openProductEditor(id, editorKey);
  }

  return (
    <>
      {hasMedia && <MediaSection postId={id} editorKey={editorKey} media={media} />}
      <TitleField kind={kind} {...title} />
      <ProductsSection products={products} onAdd={addProducts} onEdit={editProducts} onMove={onMoveProduct} />
    </>
  );
}

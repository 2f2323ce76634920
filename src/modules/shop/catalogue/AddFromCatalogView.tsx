import { PlainScreen } from '@/modules/common';

export default function AddFromCatalogView() {
  return <PlainScreen title="Shop:addNewProduct.headerTitle" />;
}

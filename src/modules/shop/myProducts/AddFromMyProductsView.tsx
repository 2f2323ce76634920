import { PlainScreen } from '@/modules/common';

export default function AddFromMyProductsView() {
  return <PlainScreen title="Shop:addNewProduct.headerTitle" />;
}

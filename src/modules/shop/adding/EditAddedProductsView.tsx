import { PlainScreen } from '@/modules/common';

export default function EditAddedProductsView() {
  return <PlainScreen title="Shop:editProducts.title" />;
}

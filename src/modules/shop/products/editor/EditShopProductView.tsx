import { PlainScreen } from '@/modules/common';

export default function EditShopProductView() {
  return <PlainScreen title="Shop:product.editProductModalTitle" />;
}

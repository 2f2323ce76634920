/*
 * Renders a plain screen with a translated header title.
 */
import { PlainScreen } from '@/modules/common';

export default function AddShopProductView() {
  return <PlainScreen title="Shop:addNewProduct.headerTitle" />;
}

/*
 * Renders a plain screen with a translated header title.
 */
import { PlainScreen } from '@/modules/common';

export default function AddProductsView() {
  return <PlainScreen title="Shop:addNewProduct.headerTitle" />;
}

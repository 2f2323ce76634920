import { PlainScreen } from '@/modules/common';

export default function ProductListView() {
  return <PlainScreen title="Shop:add.product.catalog.title" />;
}

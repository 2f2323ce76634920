import { PlainScreen } from '@/modules/common';

export default function CollectionTemplateView() {
  return <PlainScreen title="Shop:add.product.catalog.title" />;
}

import { PlainScreen } from '@/modules/common';

export default function BannerSectionsView() {
  return <PlainScreen title="Shop:add.product.catalog.title" />;
}

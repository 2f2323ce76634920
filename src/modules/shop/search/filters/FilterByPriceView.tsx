import { PlainScreen } from '@/modules/common';

export default function FilterByPriceView() {
  return <PlainScreen title="Shop:filterModal.priceRange" />;
}

import { PlainScreen } from '@/modules/common';

export default function FilterByRetailerView() {
  return <PlainScreen title="Shop:filterModal.filterByRetailer" />;
}

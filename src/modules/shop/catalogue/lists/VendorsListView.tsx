import { PlainScreen } from '@/modules/common';

export default function VendorsListView() {
  return <PlainScreen title="Shop:catalog.title" />;
}

import { PlainScreen } from '@/modules/common';

export default function ShopSearchView() {
  return <PlainScreen title="Global:search" />;
}

import { PlainScreen } from '@/modules/common';

export default function ViewCatalogProductView() {
  return <PlainScreen title="Global:preview" />;
}

import { PlainScreen } from '@/modules/common';

export default function PreviewProductView() {
  return <PlainScreen title="Global:preview" />;
}

import { PlainScreen } from '@/modules/common';

export default function ShopGuidedBuilderView() {
  return <PlainScreen title="Shop:onboarding.guidedBuilder.productSelector.title" />;
}

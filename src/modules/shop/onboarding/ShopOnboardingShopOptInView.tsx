import { PlainScreen } from '@/modules/common';

export default function ShopOnboardingShopOptInView() {
  return <PlainScreen title="Shop:onboarding.shopOptIn.title" />;
}

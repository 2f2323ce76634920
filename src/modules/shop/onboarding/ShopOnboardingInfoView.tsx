import { PlainScreen } from '@/modules/common';

export default function ShopOnboardingInfoView() {
  return <PlainScreen title="Shop:onboarding.onboardingInfo.title1" />;
}

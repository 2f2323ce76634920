import { PlainScreen } from '@/modules/common';

export default function ShopOnboardingView() {
  return <PlainScreen title="Shop:onboarding.welcome.title" />;
}

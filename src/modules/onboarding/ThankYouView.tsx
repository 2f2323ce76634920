/*
 * Closes the onboarding with a congratulation, and ends it when the button is pressed. This screen
 * doesn't navigate by itself.
 */
import { useUserStore } from '@/core/user/UserStore';
import { useTranslation } from '@/i18n/useTranslation';
import { CongratulationsMessage, Haptics } from '@/modules/common';
import { useOnboardingContext } from '@/services/user/OnboardingContext';

export function ThankYouView() {
  const { t } = useTranslation();
  const { finishOnboarding } = useOnboardingContext();
  // May be missing, and then the subtitle stands alone, without the second line.
  const email = useUserStore(({ user }) => user?.email);
  return (
    <CongratulationsMessage
      title={t('thankYou:title')}
      subtitle={email ? `${t('thankYou:subTitle')}\n${email}` : t('thankYou:subTitle')}
      callToActionButtonTitle={t('thankYou:continueButton')}
      onCallToActionButtonPress={() => {
        Haptics.light();
        finishOnboarding();
      }}
    />
  );
}

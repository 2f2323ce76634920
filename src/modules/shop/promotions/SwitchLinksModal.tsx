/*
 * Shows the offer in one of two wordings and passes the creator's yes or no to onAnswer. While
 * that promise is pending, the chosen button shows as loading and the card as saving. The
 * component never hides itself: it goes when its parent stops passing an offer, and after a
 * refusal it is ready for another try.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { formatPrice } from '@/core/money';
import { useTranslation } from '@/i18n/useTranslation';
import { formatValue } from '@/modules/analytics/shared/formatValue';
import { Spacing } from '@/theme/Sizes';
import { PromotionCard } from './PromotionCard';
import type { SwitchLinksForm } from './switchLinksForm';

export type SwitchLinksOffer = {
  form: SwitchLinksForm;
  /** Named by the monetized form. */
  earnings?: { potentialEarnings: number | null; clicks: number | null };
  /** Resolves when the service has responded. */
  onAnswer: (isEnabled: boolean) => Promise<void>;
};

/** Asks whether the creator's product links should become affiliate links. */
export function SwitchLinksModal({ form, earnings, onAnswer }: SwitchLinksOffer) {
  const { t } = useTranslation();
  // Undefined means that nothing is being saved. A plain falsy check would mix that up with a
  // pending "no", hence the strict comparisons below.
  const [answer, setAnswer] = useState<boolean>();

  // Relies on onAnswer resolving after a refusal too: a rejection would skip the reset and leave
  // the card saving.
  async function save(isEnabled: boolean) {
    setAnswer(isEnabled);
    await onAnswer(isEnabled);
    setAnswer(undefined);
  }

  // A monetized offer is made only once its earnings have loaded, but either figure can still be
  // null and then counts as 0.
  const texts =
    form === 'monetized'
      ? {
          title: t('Shop:onboarding.switchLinksModal.title', {
            potentialEarnings: formatPrice(earnings?.potentialEarnings ?? 0, 'USD') ?? '',
          }),
          description: t('Shop:onboarding.switchLinksModal.description', {
            clicks: formatValue(earnings?.clicks ?? 0, 'count'),
          }),
          accept: t('Shop:onboarding.switchLinksModal.button'),
          decline: t('Shop:onboarding.switchLinksModal.skip'),
        }
      : {
          title: t('Shop:onboarding.nonMonetizedSwitchLinksModal.title'),
          description: t('Shop:onboarding.nonMonetizedSwitchLinksModal.description'),
          accept: t('Shop:onboarding.nonMonetizedSwitchLinksModal.button'),
          decline: t('Shop:onboarding.nonMonetizedSwitchLinksModal.skip'),
        };

  // Dismissing the card saves the same false as the decline button, so closing it is an answer
  // too.
  return (
    <ScrollView contentContainerStyle={{ paddingTop: Spacing.MD }}>
      <PromotionCard
        picture="upgradeLinks"
        title={texts.title}
        description={texts.description}
        actions={[
          { title: texts.accept, type: 'primary', isLoading: answer === true, onPress: () => void save(true) },
          { title: texts.decline, isLoading: answer === false, onPress: () => void save(false) },
        ]}
        isSaving={answer !== undefined}
        onDismiss={() => void save(false)}
      />
    </ScrollView>
  );
}

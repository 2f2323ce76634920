import { useExperimentConfig } from '@/core/flags/useConfig';
import { useLoggedError } from '@/core/monitoring/useLoggedError';
import { useTranslation } from '@/i18n/useTranslation';

/** Says by how much commissions are multiplied at the moment. Undefined if they aren't. */
export function useCommissionBonus(): string | undefined {
  const { t } = useTranslation();
  const { bonusRate = 1 } = useExperimentConfig('commission_bonus_rates');
  // Nobody's commissions are lowered: it is a mistake in the flag.
  useLoggedError(`Invalid commission bonus rate ${bonusRate}`, bonusRate < 1);
  return bonusRate > 1 ? t('CommissionBonus:youreEarning', { rate: numbers.format(bonusRate) }) : undefined;
}

/** In the device's format. */
const numbers = new Intl.NumberFormat();

import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';

/** Says that commissions are multiplied at the moment. */
export function CommissionBonus({ rate }: { rate: number }) {
  const { t } = useTranslation();
  return (
    <View style={{ paddingHorizontal: Spacing.MD, paddingBottom: Spacing.SM }}>
      <Alert
        type="info"
        icon={<Text aria-hidden>🥳</Text>}
        message={t('CommissionBonus:youreEarning', { rate: rate.toLocaleString() })}
      />
    </View>
  );
}

/*
 * Puts the text from useCommissionBonus into an info alert. The padding belongs to this component,
 * so without a bonus no empty space stays behind.
 */
import { Text, View } from 'react-native';
import { Alert } from '@/modules/common';
import { useCommissionBonus } from '@/modules/shop/shared/useCommissionBonus';
import { Spacing } from '@/theme/Sizes';

/** Shows only while commissions are multiplied. */
export function CommissionBonus() {
  const bonus = useCommissionBonus();
  // An empty string counts as no bonus too.
  if (!bonus) return null;
  return (
    <View style={{ paddingHorizontal: Spacing.MD, paddingBottom: Spacing.SM }}>
      <Alert type="info" icon={<Text aria-hidden>🥳</Text>} message={bonus} />
    </View>
  );
}

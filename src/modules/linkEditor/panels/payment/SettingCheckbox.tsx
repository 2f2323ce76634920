/*
 * A checkbox for one yes-or-no value of the payment form, which commits each change at once.
 */
import { StyleSheet } from 'react-native';
import { Checkbox } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import type { PaymentSetting } from './paymentValues';
import type { PaymentForm } from './usePaymentForm';

/**
 * The Record type asks for an entry for each PaymentSetting, so a new setting doesn't compile
 * without its test ID.
 */
const testIDs: Record<PaymentSetting, string> = {
  requireDetails: 'Ask details Checkbox',
  requireTax: 'Tax Checkbox',
  allowCustomAmount: 'Allow Custom Amount Checkbox',
  allowNote: 'Allow Note Checkbox',
  helpCoverFees: 'Fees cover Checkbox',
};

export function SettingCheckbox({ form, name, label }: { form: PaymentForm; name: PaymentSetting; label: string }) {
  // A setting that has no value yet shows as unticked, because only true counts as ticked.
  return (
    <Checkbox
      testID={testIDs[name]}
      label={label}
      defaultChecked={form.values[name] === true}
      onChange={(isChecked) => form.commit(name, isChecked)}
      style={styles.row}
    />
  );
}

// With the section's gap, each box has its 44 points to itself.
const styles = StyleSheet.create({ row: { gap: Spacing.SMD, paddingVertical: Spacing.XS } });

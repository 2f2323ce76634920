/*
 * The sales tax checkbox, with a field for the rate that opens below it once it is ticked. The
 * tick is committed at once, while the rate is set as it is typed and saved when the field is
 * left. The rules refuse a rate of 0 with tax on, so a fresh tick is sent only after a rate has
 * been entered.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Collapsible } from '@/modules/common';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { NumberInput } from './NumberInput';
import { taxRateNotation } from './numberText';
import { SettingCheckbox } from './SettingCheckbox';
import type { PaymentForm } from './usePaymentForm';

export function TaxSetting({ form }: { form: PaymentForm }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { onBlur, invalidMessage } = form.field('taxRate');

  // Closing the section doesn't reset taxRate. That does no harm to saving, since the rules accept
  // any rate while tax is off, even 101.
  return (
    <View>
      <SettingCheckbox form={form} name="requireTax" label={t('paymentConfig:form.tax.includeTax')} />
      <Collapsible isOpen={form.values.requireTax === true}>
        <View style={styles.rate}>
          <Text testID="Tax Rate Title" style={styles.title}>
            {t('paymentConfig:form.tax.rate')}
          </Text>
          <NumberInput
            testID="Tax Rate Input"
            aria-label={t('paymentConfig:form.tax.rate')}
            unit="%"
            notation={taxRateNotation}
            // Rates such as 8.25 are common, and the number pad of iOS has no decimal key.
            keyboardType="decimal-pad"
            value={form.values.taxRate}
            onChange={(rate) => form.set('taxRate', rate)}
            onBlur={onBlur}
            invalidMessage={invalidMessage}
          />
        </View>
      </Collapsible>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  // Indented to the checkbox's label.
  rate: { gap: Spacing.SM, paddingTop: Spacing.SMD, paddingLeft: Spacing.L + Spacing.SMD },
  title: ThemedFonts.SubH2,
});

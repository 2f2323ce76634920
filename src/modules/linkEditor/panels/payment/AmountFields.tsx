/*
 * Draws one row for each entry of the form's options, a button that adds a row, and the two texts
 * below. Request links have a title beside each amount; other types have the amount alone. The
 * list lives in the form: the rows change it themselves, and the button appends to a copy of it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { DataDog } from '@/core/monitoring/DataDog';
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, MultilineInput, usePressHoldOnChange } from '@/modules/common';
import { LinkType } from '@/modules/links/shared/constants';
import { Spacing } from '@/theme/Sizes';
import { PanelSection } from '../parts/PanelSection';
import { AmountRow } from './AmountRow';
import { MAX_AMOUNTS } from './constants';
import { PlusButton } from './PlusButton';
import type { PaymentForm } from './usePaymentForm';

type Props = { form: PaymentForm; type: LinkType | null; currencyCode: string | undefined };

/** The amounts that visitors choose from, and the texts that they read before and after paying. */
export function AmountFields({ form, type, currencyCode }: Props) {
  const { t } = useTranslation();
  const { options } = form.values;
  const isRequest = type === LinkType.Request;
  // Gets the number of rows, so adding or removing one counts as a change and typing in a row
  // doesn't.
  usePressHoldOnChange(options.length);

  // Null or an unexpected type is still drawn, as a tip link without titles. The log comes from an
  // effect on the type, so typing doesn't repeat it.
  useEffect(() => {
    if (type !== LinkType.Request && type !== LinkType.CommercePay) DataDog.log.info(`Unknown link type: ${type}`);
  }, [type]);

  // The index is the key, so after a removal the next option takes over the removed one's fields.
  // A new row has a null amount, which the rules refuse until it is filled in or removed.
  return (
    <>
      <PanelSection title={t(`paymentConfig:form.amountFieldsTitle.${isRequest ? type : LinkType.CommercePay}`)}>
        <View style={isRequest ? styles.requestRows : styles.tipRows}>
          {options.map((option, index) => (
            <AmountRow
              key={index}
              form={form}
              option={option}
              index={index}
              hasTitle={isRequest}
              currencyCode={currencyCode}
            />
          ))}
          <PlusButton
            text={t('paymentConfig:form.addAnother', { max: MAX_AMOUNTS })}
            disabled={options.length >= MAX_AMOUNTS}
            onPress={() => form.set('options', [...options, { amount: null, title: '' }])}
          />
        </View>
      </PanelSection>
      <PanelSection>
        <MultilineInput label={t('paymentConfig:form.descriptionPlaceholder')} {...form.text('descriptionMessage')} />
        <FloatingInput label={t('paymentConfig:form.successMessagePlaceholder')} {...form.text('successMessage')} />
      </PanelSection>
    </>
  );
}

const styles = StyleSheet.create({
  requestRows: { gap: Spacing.LG },
  // An amount field has 4 points of its own below it.
  tipRows: { gap: Spacing.SMD },
});

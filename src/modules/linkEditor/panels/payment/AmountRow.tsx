/*
 * One amount with its currency symbol, a title if the link has them, and a button that removes the
 * row. The row keeps no state: its option and index come from the list, and each edit puts a new
 * options array into the form. Typing goes through form.set and is saved when the field is left,
 * whereas a removal is finished with the press and goes through form.commit.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { getCurrencySymbol } from '@/core/money';
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, Icon, IconButton } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { NumberInput } from './NumberInput';
import { amountNotation } from './numberText';
import type { PaymentOption } from './paymentValues';
import type { PaymentForm } from './usePaymentForm';

type Props = {
  form: PaymentForm;
  option: PaymentOption;
  index: number;
  hasTitle: boolean;
  currencyCode: string | undefined;
};

export function AmountRow({ form, option, index, hasTitle, currencyCode }: Props) {
  const { t } = useTranslation();
  const { options } = form.values;
  // Counted from 1: the row at index 1 is "Amount 2", and its button is "Delete Amount 2".
  const name = `${t('paymentConfig:form.amountsLabel')} ${index + 1}`;
  // The path holds the index, as in options.1.amount, so a message belongs to a position in the
  // list and not to an option.
  const { onBlur, invalidMessage } = form.field(`options.${index}.amount`);

  // Takes only the fields that change, so typing an amount keeps the row's title. The other
  // options are passed on as they are.
  function change(changes: Partial<PaymentOption>) {
    const changed = options.map((other, at) => (at === index ? { ...other, ...changes } : other));
    form.set('options', changed);
  }

  function remove() {
    // The rows below move up, so a focused field would now edit another row.
    Keyboard.dismiss();
    // Compared by index, because two rows can hold the same values, such as two empty ones.
    const remaining = options.filter((_, at) => at !== index);
    form.commit('options', remaining);
  }

  // The first row has no remove button, so a list can't be emptied from here. Its column is still
  // drawn, which keeps the fields of all rows equally wide.
  return (
    <View style={styles.row}>
      <View style={styles.fields}>
        <NumberInput
          testID="Option amount Input"
          aria-label={name}
          unit={getCurrencySymbol(currencyCode)}
          notation={amountNotation(currencyCode)}
          keyboardType="number-pad"
          maxLength={10}
          // Stripe's currency comes only with the response, and with it what a typed number is worth.
          disabled={!currencyCode && form.isSaving('serviceIntegrationId')}
          value={option.amount}
          onChange={(amount) => change({ amount })}
          onBlur={onBlur}
          invalidMessage={invalidMessage}
        />
        {hasTitle && (
          <FloatingInput
            label={t('paymentConfig:form.optionsLabel')}
            aria-label={`${t('paymentConfig:form.optionsLabel')} ${index + 1}`}
            value={option.title}
            onChange={(title) => change({ title })}
            {...form.field(`options.${index}.title`)}
          />
        )}
      </View>
      <View style={styles.remove}>
        {index > 0 && (
          <IconButton
            testID="Remove an option Button"
            aria-label={t('Global:deleteSomething', { deleteText: name })}
            icon={<Icon name="minus" size={16} />}
            onPress={remove}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.SMD },
  fields: { flex: 1, gap: Spacing.XS },
  remove: { width: 40, alignItems: 'center' },
});

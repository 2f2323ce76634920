/*
 * Lets the user choose the provider that takes the payments. It shows a spinner while the list is
 * undefined, a row for adding a provider when there is none to choose, and otherwise the picker.
 * The selected id is read from the form, and a choice is committed to it at once.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ActivityIndicator, ListPicker } from '@/modules/common';
import { AddProviderRow } from './AddProviderRow';
import type { PaymentForm } from './usePaymentForm';
import type { PaymentProvider } from './useServiceIntegrations';

type Props = {
  form: PaymentForm;
  /** Undefined while they load. */
  serviceIntegrations: readonly PaymentProvider[] | undefined;
};

export function PaymentProviderPicker({ form, serviceIntegrations }: Props) {
  const { t } = useTranslation();
  // Entries that lack an id or a title are dropped. Undefined stays undefined, so loading isn't
  // mistaken for an empty list.
  const options = serviceIntegrations?.flatMap(({ id, title }) => (id && title ? { value: id, label: title } : []));

  if (!options) {
    return (
      <ActivityIndicator
        testID="Payment Provider Loading Indicator"
        size="small"
        aria-label={t('Global:loading')}
        style={styles.spinner}
      />
    );
  }
  if (options.length === 0) return <AddProviderRow />;
  return (
    <View testID="Payment Provider Picker">
      <ListPicker
        title={t('paymentConfig:form.paymentProvider')}
        placeholder={t('paymentConfig:form.defaultSelect')}
        options={options}
        defaultValue={form.values.serviceIntegrationId}
        onChange={(id) => form.commit('serviceIntegrationId', id)}
      />
    </View>
  );
}

// As high as the picker, so that the amounts don't move when it appears.
const styles = StyleSheet.create({ spinner: { height: 53 } });

/*
 * The extra checkboxes of a payment panel, in one set for request links and one for tip links.
 * Both sets read and write through the form that they are given, and both end with
 * FeeCoverSetting, which looks up the provider's fee and puts it into the label.
 */
import type { ServiceIntegrationType } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { SERVICE_INTEGRATIONS_WITH_TAX } from './constants';
import { SettingCheckbox } from './SettingCheckbox';
import { TaxSetting } from './TaxSetting';
import { useFeePercentage } from './useFeePercentage';
import type { PaymentForm } from './usePaymentForm';

type Props = { form: PaymentForm; selectedHealthyServiceIntegrationType: ServiceIntegrationType | undefined };

/**
 * Tax appears only for a selected provider whose type is in SERVICE_INTEGRATIONS_WITH_TAX. Without
 * a provider the tax setting is left out, whatever the form holds for it.
 */
export function RequestLinkAdditionalSettings(props: Props) {
  const { t } = useTranslation();
  const { form, selectedHealthyServiceIntegrationType: provider } = props;
  return (
    <>
      <SettingCheckbox form={form} name="requireDetails" label={t('paymentConfig:form.requireDetails')} />
      {provider && SERVICE_INTEGRATIONS_WITH_TAX.includes(provider) && <TaxSetting form={form} />}
      <FeeCoverSetting {...props} payerType="Payer" />
    </>
  );
}

export function SupportMeLinkAdditionalSettings(props: Props) {
  const { t } = useTranslation();
  const { form } = props;
  return (
    <>
      <SettingCheckbox form={form} name="allowCustomAmount" label={t('paymentConfig:form.allowCustomAmount')} />
      <SettingCheckbox form={form} name="allowNote" label={t('paymentConfig:form.allowNote')} />
      <FeeCoverSetting {...props} payerType="Supporters" />
    </>
  );
}

function FeeCoverSetting({ form, selectedHealthyServiceIntegrationType, payerType }: Props & { payerType: string }) {
  const { t } = useTranslation();
  const paymentFeePercentage = useFeePercentage(selectedHealthyServiceIntegrationType);
  // With a fee of 0 there is nothing to cover. Only the checkbox goes: the form's helpCoverFees is
  // not reset here.
  if (paymentFeePercentage === 0) return null;
  const label = t('paymentConfig:form.helpCoverFees', { payerType, paymentFeePercentage });
  return <SettingCheckbox form={form} name="helpCoverFees" label={label} />;
}

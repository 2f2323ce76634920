/*
 * Puts the payment panel together for request links and for tip links. usePaymentForm supplies one
 * form and what is known of the selected provider, and the panel hands these down: the list to the
 * picker, the currency code to the amounts, the provider's type to the settings. All sections
 * share that form, so a provider chosen in the first one reaches the others through it.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { SectionFrame } from '@/modules/common';
import { LinkConfig } from '@/modules/links/shared/constants';
import type { PanelProps } from '../PanelProps';
import { PanelSection } from '../parts/PanelSection';
import { PanelText } from '../parts/PanelText';
import { RequestLinkAdditionalSettings, SupportMeLinkAdditionalSettings } from './AdditionalSettings';
import { AmountFields } from './AmountFields';
import { PaymentProviderPicker } from './PaymentProviderPicker';
import { usePaymentForm, type PaymentConfig } from './usePaymentForm';

export const RequestLinkPanel = ({ type }: PanelProps) => <PaymentPanel config={LinkConfig.request} type={type} />;

export const SupportMeLinkPanel = ({ type }: PanelProps) => (
  <PaymentPanel config={LinkConfig.commercePay} type={type} />
);

/**
 * The config chooses the settings here, and it is also part of the translation keys below.
 */
const settingsByConfig = {
  [LinkConfig.request]: RequestLinkAdditionalSettings,
  [LinkConfig.commercePay]: SupportMeLinkAdditionalSettings,
};

function PaymentPanel({ config, type }: { config: PaymentConfig } & Pick<PanelProps, 'type'>) {
  const { t } = useTranslation();
  const { form, hasFailed, onRetry, ...providers } = usePaymentForm(config);
  const Settings = settingsByConfig[config];

  // A failed load of the providers stays within its own section, with a retry there. The amounts
  // and settings below can still be edited.
  return (
    <>
      <PanelText helpUrl={t(`ConfigPanel:${config}.helpLink`)}>{t(`ConfigPanel:${config}.message`)}</PanelText>
      <PanelSection title={t('paymentConfig:form.paymentProvider')}>
        <SectionFrame isInline hasFailed={hasFailed} onRetry={onRetry}>
          <PaymentProviderPicker form={form} serviceIntegrations={providers.healthServiceIntegrations} />
        </SectionFrame>
      </PanelSection>
      <AmountFields form={form} type={type} currencyCode={providers.selectedHealthyIntegrationCurrencyCode} />
      <PanelSection title={t('paymentConfig:form.additionalSettings')}>
        <Settings form={form} selectedHealthyServiceIntegrationType={providers.selectedHealthyIntegrationType} />
      </PanelSection>
    </>
  );
}

import { useMemo } from 'react';
import { ServiceIntegrationStatus } from '@/api/generated/enumerations';
import type { GetCommerceIntegrationsQuery } from '@/api/generated/types';
import type { PaymentContext } from './paymentValues';

type ServiceIntegration = NonNullable<GetCommerceIntegrationsQuery['getIntegrations']>[number];

export type PaymentProvider = Extract<ServiceIntegration, { id: string }>;

type Integrations = {
  /** The link's own. */
  currentServiceIntegration: PaymentContext['serviceIntegration'] | undefined;
  /** The account's; undefined until they have loaded. */
  serviceIntegrations: readonly ServiceIntegration[] | undefined;
};

/** Shops come in the same list, as records without fields. */
const isHealthyProvider = (integration: ServiceIntegration): integration is PaymentProvider =>
  'status' in integration && integration.status === ServiceIntegrationStatus.Healthy;

/** The providers that can take payments, and which of them the link uses. */
export function useServiceIntegrations({ currentServiceIntegration, serviceIntegrations }: Integrations) {
  return useMemo(() => {
    const current = currentServiceIntegration && 'id' in currentServiceIntegration ? currentServiceIntegration : null;
    const healthy = serviceIntegrations?.filter(isHealthyProvider);
    const selected =
      current?.status === ServiceIntegrationStatus.Healthy ? healthy?.find(({ id }) => id === current.id) : undefined;
    return {
      healthServiceIntegrations: healthy,
      selectedHealthyIntegration: selected,
      selectedHealthyIntegrationType: selected?.type ?? undefined,
      // From the link, whose amounts are in this currency even while the list is missing or the provider is unhealthy.
      // The list also lacks Stripe's currency.
      selectedHealthyIntegrationCurrencyCode: current?.currencyCode ?? undefined,
    };
  }, [currentServiceIntegration, serviceIntegrations]);
}

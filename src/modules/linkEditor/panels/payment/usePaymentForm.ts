/*
 * Connects the payment form to the open link. The link kind picks the defaults, the validation and
 * the conversion to input; the link's context supplies the saved values, and the account's
 * integrations supply the provider choice. On a save, the form's values become a complete context,
 * sent with a way to rebuild it from newer cached data. The hook returns the form together with
 * the providers and their load state.
 */
import type { ApolloCache } from '@apollo/client';
import { useForm } from '@/modules/common';
import { readLink } from '@/modules/links/shared/cache/linkCache';
import { useSetLinkContext } from '@/modules/links/shared/changes/useSetLinkContext';
import { LinkConfig } from '@/modules/links/shared/constants';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { useIsLinkDeleted } from '../../useIsLinkDeleted';
import { validateFormSchema } from '../parts/validateFormSchema';
import { DEFAULT_OPTIONS } from './constants';
import { requestFormSchema, supportMeFormSchema } from './paymentSchemas';
import {
  asPaymentContext,
  DEFAULT_TIP_OPTIONS,
  getValuesFromContext,
  toRequestInput,
  toTipInput,
  type PaymentValues,
} from './paymentValues';
import { useCommerceIntegrations } from './useCommerceIntegrations';
import { useServiceIntegrations, type PaymentProvider } from './useServiceIntegrations';

/**
 * Both kinds share one form type, so all that differs between them is kept here. The keys also
 * define PaymentConfig: a new kind needs all three entries.
 */
const kinds = {
  [LinkConfig.request]: { defaults: DEFAULT_OPTIONS, schema: requestFormSchema, toInput: toRequestInput },
  [LinkConfig.commercePay]: { defaults: DEFAULT_TIP_OPTIONS, schema: supportMeFormSchema, toInput: toTipInput },
};

export type PaymentConfig = keyof typeof kinds;

export type PaymentForm = ReturnType<typeof useForm<PaymentValues>>;

/** The form over the open link's payment settings. Every save sends all of them. */
export function usePaymentForm(config: PaymentConfig) {
  const { defaults, schema, toInput } = kinds[config];
  const { link } = useLinkEditorContext();
  const { setLinkContext } = useSetLinkContext();
  const context = asPaymentContext(link.context);
  const { serviceIntegrations, ...load } = useCommerceIntegrations();
  const providers = useServiceIntegrations({
    currentServiceIntegration: context?.serviceIntegration,
    serviceIntegrations,
  });
  // When the link has no stored options, this holds the defaults array itself, not a copy. The
  // isNew check below compares by identity and would turn false if the array were cloned on the
  // way.
  const stored = getValuesFromContext(context, defaults);

  const form = useForm<PaymentValues>({
    recordId: link.id,
    saved: { ...stored, serviceIntegrationId: providers.selectedHealthyIntegration?.id },
    isNew: stored.options === defaults,
    validate: validateFormSchema(schema(providers.selectedHealthyIntegrationCurrencyCode)),
    autosave: 'form',
    hasOwnQueue: true,
    isObsolete: useIsLinkDeleted(link.id),
    save(values, changes) {
      // Only a new provider: the link's own record knows more than the list's, such as Stripe's currency.
      const picked = providers.healthServiceIntegrations?.find(({ id }) => id === changes.serviceIntegrationId);
      // Stays undefined unless this save changes the provider to one in the healthy list.
      const optimisticContext = picked && { serviceIntegration: asLinkIntegration(picked) };
      // Prices that were set on the web stay when something else is changed here.
      const rebuildContext = (cache: ApolloCache) => {
        // The cached link may be gone or have another kind of context by now; the rebuild then
        // yields undefined.
        const latest = asPaymentContext(readLink(cache, link.id)?.context ?? null);
        // The order matters: the form's values come first, the latest stored ones override them,
        // and the fields changed in this save win. If the form opened with a tax rate of 5, the
        // web has since set 8 and only the success message is edited here, 8 is sent. Fields that
        // the context reader leaves out, such as helpCoverFees and serviceIntegrationId, still
        // come from the form.
        return latest && toInput({ ...values, ...getValuesFromContext(latest, defaults), ...changes });
      };
      return setLinkContext({ id: link.id, config, context: toInput(values), rebuildContext, optimisticContext });
    },
  });

  return { form, ...providers, ...load };
}

/** The fields that the list and a link have in common. */
function asLinkIntegration(provider: PaymentProvider) {
  const { __typename, id, type, title, status } = provider;
  // Not every provider type has this field, so it is tested for before it is read.
  const currencyCode = 'currencyCode' in provider ? provider.currencyCode : undefined;
  return { __typename, id, type, title, status, currencyCode };
}

import type { ApolloCache } from '@apollo/client';
import type { IntegrationType } from '@/api/generated/enumerations';
import { GetMailingListIntegrationsDocument } from '@/api/generated/operations';
import type { GetMailingListIntegrationsQuery, IntegrationInput } from '@/api/generated/types';
import { isSame } from '@/modules/common';

/** A sign-up field of the page, and the service that stores its sign-ups. */
export type Integration = NonNullable<GetMailingListIntegrationsQuery['getMailingListIntegrations']>[number];

export type StorageService = 'MAILCHIMP' | 'GOOGLE_SHEETS' | 'ZAPIER';

const emptyContext = {
  position: '',
  termsActive: false,
  termsLabel: '',
  message: '',
  termsUrl: '',
  title: '',
  storageKey: '',
  webhookUrl: '',
};

/** Its settings. The service has a type for each storage, with other fields; here they are one. */
export type IntegrationContext = typeof emptyContext & { accessToken: string };

export type IntegrationChange = {
  active?: boolean;
  service?: StorageService | '';
  context?: Partial<IntegrationContext>;
};

export const contextOf = ({ context }: Integration): IntegrationContext => ({
  position: context?.position ?? '',
  termsActive: context?.termsActive ?? false,
  termsLabel: context?.termsLabel ?? '',
  message: context?.message ?? '',
  termsUrl: context?.termsUrl ?? '',
  title: context?.title ?? '',
  storageKey: (context && 'storageKey' in context && context.storageKey) || '',
  webhookUrl: (context && 'webhookUrl' in context && context.webhookUrl) || '',
  accessToken: (context && 'accessToken' in context && context.accessToken) || '',
});

/** Whether the change would leave the record as it is. The service's own fields, such as a token's age, don't count. */
export function holdsChange(integration: Integration, { context, ...fields }: IntegrationChange): boolean {
  const stored = contextOf(integration);
  return isSame({ ...integration, ...fields }, integration) && isSame({ ...stored, ...context }, stored);
}

/** The record as it reads once the service has accepted the change. */
function withChange(integration: Integration, { active, service, context }: IntegrationChange): Integration {
  const changed = { ...integration, active: active ?? integration.active, service: service ?? integration.service };
  return { ...changed, context: toStoredContext(changed.service, { ...contextOf(integration), ...context }) };
}

function toStoredContext(service: string | null, context: IntegrationContext): Integration['context'] {
  const { storageKey, webhookUrl, accessToken, ...common } = context;
  if (service === 'ZAPIER') return { __typename: 'ZapierIntegrationContext', ...common, webhookUrl };
  const storage = { ...common, storageKey, accessToken };
  if (service !== 'GOOGLE_SHEETS') return { __typename: 'MailchimpIntegrationContext', ...storage };
  // Only the service uses these three.
  const token = { createdAt: null, expiresIn: null, refreshToken: null };
  return { __typename: 'GoogleSheetsIntegrationContext', ...storage, ...token };
}

/** The service takes the whole record, but keeps an access token that it isn't given. */
export function toInput(stored: Integration, { active, service, context }: IntegrationChange): IntegrationInput {
  const { accessToken: _, ...kept } = contextOf(stored);
  return {
    id: stored.id,
    active: active ?? stored.active ?? false,
    service: service ?? stored.service ?? '',
    type: stored.type,
    context: { ...kept, ...context },
  };
}

export const newIntegration = (type: IntegrationType): IntegrationInput => ({
  active: true,
  service: '',
  type,
  context: emptyContext,
});

const query = GetMailingListIntegrationsDocument;

/** As last confirmed by the service, or with the changes that are on their way. */
export const findIntegration = (cache: ApolloCache, id: string, { withPending = false } = {}) =>
  cache.readQuery({ query }, withPending)?.getMailingListIntegrations?.find((known) => known.id === id);

export const changeIntegration = (id: string, change: IntegrationChange) => (cache: ApolloCache) => {
  cache.updateQuery({ query }, (response) => {
    const integrations = response?.getMailingListIntegrations;
    if (!integrations) return undefined;
    return {
      getMailingListIntegrations: integrations.map((known) => (known.id === id ? withChange(known, change) : known)),
    };
  });
};

import type { Call } from '../../base/call.ts';
import { serviceIntegrationsOf } from '../integrations/services.ts';
import type { CountedLink } from '../links/counted.ts';

/** A link's payments are in the currency of its provider. */
export function currencyOf(call: Call, { context }: CountedLink, account = call.account): string {
  const provider = serviceIntegrationsOf(call, account).find(({ id }) => id === context?.serviceIntegrationId);
  return provider?.currencyCode ?? 'EUR';
}

import { useEffect, useEffectEvent, useState } from 'react';
import { EventBus, Events } from '@/core/eventBus';
import { useUserConfig } from '@/core/flags/useConfig';
import { domainOf } from '@/core/urls';
import { lazyScreen } from '@/modules/common';
import type { NewLink } from './monetizing/LinkOffer';

const LinkOffer = lazyScreen(() => import('./monetizing/LinkOffer'), { isOptional: true });

/**
 * Offers to earn on links that have just been added. It is part of the first screen, so it only listens: the rest loads
 * with the first link to a retailer that pays commission.
 */
export function AutoMonetizeDialog() {
  const isLinkEligible = useIsLinkEligible();
  const [links, setLinks] = useState<readonly NewLink[]>([]);

  const onLinkCreated = useEffectEvent(({ linkId, url }: { linkId?: number; url?: string }) => {
    if (linkId && url && isLinkEligible(url)) setLinks((earlier) => [...earlier, { linkId, url }]);
  });

  useEffect(() => EventBus.subscribe(Events.LinkCreated, (link) => onLinkCreated(link)).unsubscribe, []);

  return links.length > 0 && <LinkOffer links={links} isLinkEligible={isLinkEligible} />;
}

/** Returns a function that says whether links to a URL can earn commission. */
function useIsLinkEligible(): (url: string) => boolean {
  const { domains = {} } = useUserConfig('monetizable_domains_list');
  return (url) => Object.hasOwn(domains, domainOf(url) ?? '');
}

import { useEffect, useEffectEvent, useState } from 'react';
import { EventBus, Events } from '@/core/eventBus';
import { useWarehouseNativeConfig } from '@/core/flags/useConfig';
import { parseUrl } from '@/core/urls';
import { lazyScreen } from '@/modules/common';
import type { NewLink } from './monetizing/NewLink';

const LinkOffer = lazyScreen(() => import('./monetizing/LinkOffer'));

/**
 * Offers to earn on links that have just been added. It is part of the first screen, so it only listens: the rest loads
 * with the first link to a retailer that pays commission.
 */
export function AutoMonetizeDialog() {
  const { domains = {} } = useWarehouseNativeConfig('monetizable_domains_list');
  const [links, setLinks] = useState<readonly NewLink[]>([]);
  const [isLoaded, setIsLoaded] = useState(false);

  const onLinkCreated = useEffectEvent(({ linkId, url }: { linkId?: number; url?: string }) => {
    const domain = parseUrl(url)?.hostname.replace(/^www\./, '');
    if (!linkId || !url || !domain || !Object.hasOwn(domains, domain)) return;
    setLinks((earlier) => [...earlier, { linkId, url, domain }]);
    // A failure only costs the offer, and the next such link tries again.
    LinkOffer.preload().then(
      () => setIsLoaded(true),
      () => undefined,
    );
  });

  useEffect(() => {
    const { unsubscribe } = EventBus.subscribe(Events.LinkCreated, (link) => onLinkCreated(link));
    return unsubscribe;
  }, []);

  return isLoaded && <LinkOffer links={links} />;
}

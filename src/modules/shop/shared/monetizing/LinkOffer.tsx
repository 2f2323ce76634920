import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState, type PropsWithChildren } from 'react';
import { EventTracking } from '@/eventTracking/EventTracking';
import { useRouteCover } from '@/modules/common';
import { watchAccount } from '@/services/graphql/watchAccount';
import { DISALLOWED_CONTENT_LABELS } from '../eligibility';
import { determineAutoMonetizeEligibility } from './determineAutoMonetizeEligibility';
import { loadEligibilityAnswers } from './loadEligibilityAnswers';
import { OfferDialog } from './OfferDialog';
import { useCreateCommerceUrlOverride } from './useCreateCommerceUrlOverride';

const MINIMUM_VIEWS = 10;

/** To a domain whose links can earn commission. */
export type NewLink = { linkId: number; url: string };

type Props = { links: readonly NewLink[]; isLinkEligible: (url: string) => boolean };

/**
 * Checks each new link once. One that qualifies is offered to the creator, or earns commission at once where automatic
 * affiliate links are on. The dialog is about the link that was added last.
 */
export default function LinkOffer({ links, isLinkEligible }: Props) {
  const client = useApolloClient();
  const createOverride = useCreateCommerceUrlOverride();
  const [isOffered, setIsOffered] = useState(false);
  const checkedCount = useRef(0);
  const answered = useRef<readonly NewLink[]>([]);
  const lastLink = links.at(-1);

  const check = useEffectEvent(async (link: NewLink) => {
    const hasAccountChanged = watchAccount();
    const answers = await loadEligibilityAnswers(client);
    if (hasAccountChanged()) return;
    const result = determineAutoMonetizeEligibility({
      url: link.url,
      // Every account takes part.
      inExperiment: true,
      minimumViews: MINIMUM_VIEWS,
      disallowedLabels: DISALLOWED_CONTENT_LABELS,
      isLinkEligible,
      ...answers,
    });
    trackLinkEvent('dizo.link.eligibility_checked', { linkId: link.linkId, ...result });
    // A slow check must not repeat an offer that the creator has answered.
    if (!answered.current.includes(link)) setIsOffered(result.isEligible);
    if (result.automaticallyCreateUrlOverride) void createOverride(link.linkId);
  });

  useEffect(() => {
    const unchecked = links.slice(checkedCount.current);
    checkedCount.current = links.length;
    for (const link of unchecked) void check(link);
  }, [links]);

  function close() {
    answered.current = links;
    setIsOffered(false);
  }

  function answer(option: 'enable' | 'cancel', { linkId }: NewLink) {
    trackLinkEvent('dizo.link.automonetize_option_selected', { linkId, option });
    close();
    if (option === 'enable') void createOverride(linkId);
  }

  return (
    // The key makes it watch the screen where the latest link was added.
    <WhileInFront key={links.length}>
      {isOffered && lastLink && (
        <OfferDialog
          onEnable={() => answer('enable', lastLink)}
          onCancel={() => answer('cancel', lastLink)}
          onClose={close}
        />
      )}
    </WhileInFront>
  );
}

/**
 * Hides its child while the creator has gone on from the screen where the link was added: the dialog of a slow check
 * would interrupt their typing elsewhere.
 */
function WhileInFront({ children }: PropsWithChildren) {
  return useRouteCover() === 'none' && children;
}

const trackLinkEvent = (eventName: string, eventMetadata: { linkId: number } & Record<string, unknown>): void =>
  EventTracking.trackEvent('Event', { eventName, eventMetadata });

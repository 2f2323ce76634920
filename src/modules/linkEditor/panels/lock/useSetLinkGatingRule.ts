import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { SetLinkGatingRuleDocument } from '@/api/generated/operations';
import type { GateRuleInput } from '@/api/generated/types';
import type { LinkModifierEventAttributes } from '@/eventTracking/schemaEvents';
import { changeLink, readLink } from '@/modules/links/shared/cache/linkCache';
import { useSaveLinkChange } from '@/modules/links/shared/changes/useSaveLinkChange';
import { getTransformedLink } from '@/modules/links/shared/events/linkPayload';
import { useTrackGoldenLinkEvent } from '@/modules/links/shared/events/useTrackGoldenLinkEvent';
import type { SavedChange } from '@/services/graphql/saveChange';
import { applyGateInput, hasGateInput } from './gateRules';

type GatingRuleChange = { id: number; gate: GateRuleInput; eventAttributes?: LinkModifierEventAttributes };

/** Replaces all of a link's locks. */
export function useSetLinkGatingRule() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const { trackLinkModifierChanged } = useTrackGoldenLinkEvent();
  const lastWrite = useRef<Promise<SavedChange<unknown>>>(undefined);
  const [pending, setPending] = useState(0);

  async function setLinkGatingRule({ id, gate, eventAttributes }: GatingRuleChange) {
    const write = save({
      mutation: SetLinkGatingRuleDocument,
      variables: { id, gate },
      // This gate includes the pending changes. If one of them is refused, it mustn't be saved this way.
      dependsOn: lastWrite.current,
      optimisticUpdate: (target) =>
        changeLink(target, id, (link) => ({
          ...link,
          rules: { __typename: 'LinkRules', ...link.rules, gate: applyGateInput(link.rules?.gate, gate) },
        })),
      recoverResponse: () => {
        const link = readLink(cache, id);
        return link && hasGateInput(link.rules?.gate, gate) ? { setLinkGatingRule: link } : undefined;
      },
      onSaved: ({ setLinkGatingRule: link }) => {
        if (link && eventAttributes) trackLinkModifierChanged(eventAttributes, getTransformedLink(link));
      },
    });
    lastWrite.current = write;
    setPending((count) => count + 1);
    const result = await write;
    setPending((count) => count - 1);
    if (lastWrite.current === write) lastWrite.current = undefined;
    return result;
  }

  return { setLinkGatingRule, loadingSetLinkGatingRule: pending > 0 };
}

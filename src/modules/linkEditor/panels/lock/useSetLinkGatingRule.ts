/*
 * Sends a link's complete gate input to the service and writes the same gate to the cache before
 * the response comes. A call first goes through `afterPendingChange` under the link's key, which
 * supplies the `dependsOn` that is handed on to the save.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { SetLinkGatingRuleDocument } from '@/api/generated/operations';
import type { GateRuleInput } from '@/api/generated/types';
import type { LinkModifierEventAttributes } from '@/eventTracking/schemaEvents';
import { changeLink, readLink } from '@/modules/links/shared/cache/linkCache';
import { useSaveLinkChange } from '@/modules/links/shared/changes/useSaveLinkChange';
import { linkEvents } from '@/modules/links/shared/events/linkEvents';
import { getTransformedLink } from '@/modules/links/shared/events/linkPayload';
import { afterPendingChange } from '@/services/graphql/afterPendingChange';
import { applyGateInput, hasGateInput } from './gateRules';

type GatingRuleChange = { id: number; gate: GateRuleInput; eventAttributes?: LinkModifierEventAttributes };

/** Replaces all of a link's locks. */
export function useSetLinkGatingRule() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  // A count and not a flag, because saves can overlap: when the first of two ends, it goes from 2
  // to 1 and loading stays true.
  const [pending, setPending] = useState(0);

  async function setLinkGatingRule({ id, gate, eventAttributes }: GatingRuleChange) {
    setPending((count) => count + 1);
    const result = await afterPendingChange(`link ${id}`, (dependsOn) =>
      save({
        mutation: SetLinkGatingRuleDocument,
        variables: { id, gate },
        dependsOn,
        optimisticUpdate: (target) =>
          changeLink(target, id, (link) => ({
            ...link,
            rules: { __typename: 'LinkRules', ...link.rules, gate: applyGateInput(link.rules?.gate, gate) },
          })),
        recoverResponse: () => {
          // Read without the optimistic option: this change's own optimistic gate would match the
          // input whatever the service had stored.
          const link = readLink(cache, id);
          return link && hasGateInput(link.rules?.gate, gate) ? { setLinkGatingRule: link } : undefined;
        },
        onSaved: ({ setLinkGatingRule: link }) => {
          // Tracking is up to the caller. Without `eventAttributes` the save is the same but no
          // event is sent.
          if (link && eventAttributes) linkEvents.trackLinkModifierChanged(eventAttributes, getTransformedLink(link));
        },
      }),
    );
    setPending((count) => count - 1);
    return result;
  }

  return { setLinkGatingRule, loadingSetLinkGatingRule: pending > 0 };
}

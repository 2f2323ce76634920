import { useApolloClient } from '@apollo/client/react';
import { SetLinkGatingRuleDocument } from '@/api/generated/operations';
import { toTitleCase } from '@/core/toTitleCase';
import { changeLink, readLink } from '@/modules/links/shared/cache/linkCache';
import { useSaveLinkChange } from '@/modules/links/shared/changes/useSaveLinkChange';
import { linkEvents } from '@/modules/links/shared/events/linkEvents';
import { getTransformedLink } from '@/modules/links/shared/events/linkPayload';
import { afterPendingChange } from '@/services/graphql/afterPendingChange';
import type { SavedChange } from '@/services/graphql/saveChange';
import { applyGateInput, composeGate, gateAfter, hasGateChange, type GateChange } from './gateRules';

export type ChangeGate = (change: GateChange) => Promise<SavedChange<unknown>>;

/** Saves a change to one of a link's locks. The service replaces all of them. */
export function useChangeGate(id: number): ChangeGate {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();

  return async (change) => {
    // Not the rendered link: a field may save right after another change, or after the panel has unmounted.
    const link = readLink(cache, id, { optimistic: true });
    const write = link && composeGate(link.rules?.gate, change);
    if (!write) return {};
    return afterPendingChange(`link ${id}`, (dependsOn) =>
      save({
        linkId: id,
        mutation: SetLinkGatingRuleDocument,
        // Composed again right before it is sent: a lock may have been set on the web.
        variables: () => ({ id, gate: gateAfter(readLink(cache, id)?.rules?.gate, change) }),
        dependsOn,
        optimisticUpdate: (target) =>
          changeLink(target, id, (shown) => {
            const gate = applyGateInput(shown.rules?.gate, gateAfter(shown.rules?.gate, change));
            return { ...shown, rules: { __typename: 'LinkRules', ...shown.rules, gate } };
          }),
        recoverResponse: () => {
          const stored = readLink(cache, id);
          return stored && hasGateChange(stored.rules?.gate, change) ? { setLinkGatingRule: stored } : undefined;
        },
        onSaved: ({ setLinkGatingRule: saved }) => {
          if (!saved || !write.isFirstRule) return;
          const linkModifierDetail = `Lock - ${toTitleCase(change.gateType)}`;
          linkEvents.trackLinkModifierChanged(
            { changeType: 'Changed', linkModifier: 'Lock', linkModifierDetail },
            getTransformedLink(saved),
          );
        },
      }),
    );
  };
}

import { useApolloClient } from '@apollo/client/react';
import { toTitleCase } from '@/core/toTitleCase';
import { readLink } from '@/modules/links/shared/cache/linkCache';
import { composeGate, type GateChange } from './gateRules';
import { useSetLinkGatingRule } from './useSetLinkGatingRule';

/** Resolves to whether the change was saved. */
export type ChangeGate = (change: GateChange) => Promise<boolean>;

/** Saves a change to one of a link's locks. */
export function useChangeGate(id: number): ChangeGate {
  const { cache } = useApolloClient();
  const { setLinkGatingRule } = useSetLinkGatingRule();

  return async (change) => {
    // Not the rendered link: a field may save right after another change, or after the panel has unmounted.
    const link = readLink(cache, id, { optimistic: true });
    const write = link && composeGate(link.rules?.gate, change);
    if (!write) return false;
    const linkModifierDetail = `Lock - ${toTitleCase(change.gateType)}`;
    const { data } = await setLinkGatingRule({
      id,
      gate: write.gate,
      eventAttributes: write.isFirstRule
        ? { changeType: 'Changed', linkModifier: 'Lock', linkModifierDetail }
        : undefined,
    });
    return data !== undefined;
  };
}

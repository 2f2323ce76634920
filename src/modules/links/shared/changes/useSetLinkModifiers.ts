import { useApolloClient } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import { SetLinkModifiersDocument } from '@/api/generated/operations';
import type { LinkModifiersInput } from '@/api/generated/types';
import type { LinkModifierEventAttributes } from '@/eventTracking/schemaEvents';
import type { SavedChange } from '@/services/graphql/saveChange';
import { changeLink, readLink } from '../cache/linkCache';
import { linkEvents } from '../events/linkEvents';
import { getTransformedLink } from '../events/linkPayload';
import { hasValues } from './hasValues';
import { useSaveLinkChange } from './useSaveLinkChange';
import { withModifiers } from './withModifiers';

export type LinkModifiersChange = {
  id: number;
  /** Only the modifiers that change. */
  modifiers: LinkModifiersInput;
  /**
   * For the event `LinkModifierChanged`, whose values the service has defined. Track any other with `EventTracking` once the
   * result has `data`.
   */
  eventAttributes?: LinkModifierEventAttributes;
  /** An earlier change that must succeed for this one to be sent. */
  dependsOn?: Promise<SavedChange<unknown>>;
};

/** Saves a link's modifiers: layout, thumbnail, redirect, schedule and highlight. */
export function useSetLinkModifiers() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();
  const [pending, setPending] = useState(0);

  const setLinkModifiers = useCallback(
    async ({ id, modifiers, eventAttributes, dependsOn }: LinkModifiersChange) => {
      setPending((count) => count + 1);
      const result = await save({
        linkId: id,
        mutation: SetLinkModifiersDocument,
        variables: { id, modifiers },
        dependsOn,
        optimisticUpdate: (target) => changeLink(target, id, (link) => withModifiers(link, modifiers)),
        recoverResponse: () => {
          const link = readLink(cache, id);
          return link && hasValues(link.modifiers, modifiers) ? { setLinkModifiers: link } : undefined;
        },
        onSaved: ({ setLinkModifiers: link }) => {
          if (link && eventAttributes) linkEvents.trackLinkModifierChanged(eventAttributes, getTransformedLink(link));
        },
      });
      setPending((count) => count - 1);
      return result;
    },
    [cache, save],
  );
  return { setLinkModifiers, loadingSetLinkModifiers: pending > 0 };
}

/** `setLinkModifiers` with `linkId` as the default id. */
export function useSetLinkModifiersInjectingId(linkId: number, eventAttributes?: LinkModifierEventAttributes) {
  const { setLinkModifiers } = useSetLinkModifiers();
  return useCallback(
    ({ id, ...change }: Partial<Pick<LinkModifiersChange, 'id'>> & Omit<LinkModifiersChange, 'id'>) =>
      setLinkModifiers({ eventAttributes, ...change, id: id || linkId }),
    [setLinkModifiers, linkId, eventAttributes],
  );
}

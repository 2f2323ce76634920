import type { ApolloCache, DocumentNode, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import type { SavedChange } from '@/services/graphql/saveChange';
import { forgetMemoised, linkCacheId, readLink } from '../cache/linkCache';
import type { LinkConfig, LinkType } from '../constants';
import { contextMutations } from './contextMutations';
import { hasValues } from './hasValues';
import { useSaveLinkChange } from './useSaveLinkChange';
import { emptyContext, withContextInput } from './withContextInput';

type Mutations = typeof contextMutations;

/** The input of the mutation behind a tab. */
export type ContextInput<Config extends LinkConfig> = Config extends keyof Mutations
  ? Mutations[Config]['mutation'] extends TypedDocumentNode<infer _Data, infer Variables>
    ? Variables extends { context: infer Input }
      ? Input
      : never
    : never
  : object;

export type LinkContextChange<Config extends LinkConfig> = {
  id: number;
  config: Config;
  /** Sent as it is. Fields that it leaves out keep their values. */
  context: ContextInput<Config> & object;
  /** For a `context` that builds on the stored one: builds it again, so that it carries no refused change along. */
  rebuildContext?: (cache: ApolloCache) => (ContextInput<Config> & object) | undefined;
  /** Fields that follow from the input under another name, such as `serviceIntegration` from its id. */
  optimisticContext?: object;
  /** Nothing shows before the response: for saves that the user didn't ask for. */
  disableOptimisticResponse?: boolean;
};

const mutations: Partial<Record<LinkConfig, { mutation: DocumentNode; responseKey: string }>> = contextMutations;

/** Saves the settings that belong to a link's type. A tab without a mutation sends nothing. */
export function useSetLinkContext() {
  const { cache } = useApolloClient();
  const save = useSaveLinkChange();

  const setLinkContext = useCallback(
    async <Config extends LinkConfig>(change: LinkContextChange<Config>): Promise<SavedChange<unknown>> => {
      const { id, config, context, rebuildContext, optimisticContext, disableOptimisticResponse } = change;
      const row = mutations[config];
      if (!row) return {};
      const inputFrom = (source: ApolloCache) => rebuildContext?.(source) ?? context;
      let sent = context;
      const isStored = () => {
        const stored = readLink(cache, id)?.context;
        return Boolean(stored && hasValues(stored, { ...withContextInput(stored, sent), ...optimisticContext }));
      };
      const applyInput = (target: ApolloCache) => {
        forgetMemoised(target, id);
        const values = { ...inputFrom(target), ...optimisticContext };
        target.modify({
          id: linkCacheId(id),
          fields: {
            context: (stored, { readField }) =>
              withContextInput(stored ?? emptyContext(readField<LinkType>('type'), row.responseKey), values),
          },
        });
      };
      let wasStored = false;

      return save<unknown, { id: number; context: object }>({
        linkId: id,
        mutation: row.mutation,
        variables: rebuildContext ? () => ({ id, context: sent }) : { id, context },
        optimisticUpdate: disableOptimisticResponse ? undefined : applyInput,
        onSend: () => {
          sent = inputFrom(cache);
          wasStored = isStored();
        },
        // Some fields are never read back. If only those changed, the refetch can't show whether they were saved.
        recoverResponse: () => (!wasStored && isStored() ? { [row.responseKey]: readLink(cache, id) } : undefined),
      });
    },
    [cache, save],
  );
  return { setLinkContext };
}

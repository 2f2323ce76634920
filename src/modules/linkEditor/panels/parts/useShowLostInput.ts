/*
 * Decides, when a form loses its input, whether the user is told.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { showLostInput } from '@/modules/common';
import { isListed, readLink } from '@/modules/links/shared/cache/linkCache';
import { watchAccount } from '@/services/graphql/watchAccount';
import { useLinkEditorContext } from '../../LinkEditorProvider';

/** A form's `onInputLost`, silent if the editor closes because the link is deleted or archived. */
export function useShowLostInput() {
  const { cache } = useApolloClient();
  const { link } = useLinkEditorContext();
  // `useState` calls `watchAccount` once, on the first render, and keeps the function it returns.
  const [isAccountLeft] = useState(watchAccount);
  return (message: string | undefined) => {
    // Listed, but no longer so in the optimistic view: a removal is under way.
    const isLeavingList = isListed(cache, link.id) && !isListed(cache, link.id, { optimistic: true });
    const isKept = readLink(cache, link.id) && !isLeavingList;
    if (isKept || isAccountLeft()) showLostInput(message);
  };
}

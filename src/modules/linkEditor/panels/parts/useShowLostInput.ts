import { useApolloClient } from '@apollo/client/react';
import { showLostInput } from '@/modules/common';
import { readLink } from '@/modules/links/shared/cache/linkCache';
import { useLinkEditorContext } from '../../LinkEditorProvider';

/** A form's `onInputLost`, silent if the link itself has been deleted. */
export function useShowLostInput() {
  const { cache } = useApolloClient();
  const { link } = useLinkEditorContext();
  return (message: string | undefined) => {
    if (readLink(cache, link.id)) showLostInput(message);
  };
}

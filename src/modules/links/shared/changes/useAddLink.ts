import { useCallback } from 'react';
import type { AddLinkInput } from '@/api/generated/types';
import { watchAccount } from '@/services/graphql/watchAccount';
import { LinkType } from '../constants';
import { trackLinkAdded } from '../events/trackLinkAdded';
import type { Link } from '../Link';
import { hasUnsafeUrl } from '../rules/linkRules';
import { uploadingLinkThumbnail } from '../urls/linkInfo';
import { setLookedUpUrl } from '../urls/lookedUpUrl';
import { resolveNewLink } from '../urls/resolveNewLink';
import { useCreateLink } from './useCreateLink';
import { useDeleteLink } from './useDeleteLink';
import { useSetChildLink } from './useSetChildLink';
import { useSetLinkModifiers } from './useSetLinkModifiers';

export type AddLinkRequest = {
  /** With a URL in `input`, the type that is detected for it wins. */
  type?: LinkType;
  input?: AddLinkInput;
  /** For analytics: where the link was chosen, and its index in the list there. */
  source?: string;
  sourcePosition?: number;
  /** The collection whose first member the link becomes. */
  parentId?: number;
};

/** After "fail-no-return" the error toast has been shown. After "unsafe-url" the caller tells the user. */
export type AddLinkResult = { result: 'success'; link: Link } | { result: 'unsafe-url' | 'fail-no-return' };

/** Adds a link with the type, title and picture of its page. Once it exists, no later step makes the add fail. */
export function useAddLink() {
  const createLink = useCreateLink();
  const { deleteLink } = useDeleteLink({ type: null, showDropdownAlert: false });
  const { setChildLink } = useSetChildLink();
  const { setLinkModifiers } = useSetLinkModifiers();

  const addNewLink = useCallback(
    async ({ type = LinkType.Classic, input, parentId, ...origin }: AddLinkRequest): Promise<AddLinkResult> => {
      // Each change checks this only for its own duration, not for the lookups and the upload in between.
      const hasAccountChanged = watchAccount();
      const { variables, imageUrl, isLookedUp } = await resolveNewLink({ type, input });
      const link = hasAccountChanged() ? undefined : await createLink(variables);
      if (!link || hasAccountChanged()) return { result: 'fail-no-return' };
      if (!isLookedUp) setLookedUpUrl(link, '');

      // The service saves an unsafe URL and only marks it.
      if (hasUnsafeUrl(link)) {
        await deleteLink(link.id);
        return { result: 'unsafe-url' };
      }
      if (parentId !== undefined) void setChildLink({ input: { parentId, childId: link.id, position: 0 } });

      const thumbnailUrl = await uploadingLinkThumbnail(imageUrl);
      if (thumbnailUrl && !hasAccountChanged()) await setLinkModifiers({ id: link.id, modifiers: { thumbnailUrl } });

      if (hasAccountChanged()) return { result: 'fail-no-return' };
      trackLinkAdded(link, { ...origin, requestedType: type, linkTypeId: variables.input?.linkTypeId });
      return { result: 'success', link };
    },
    [createLink, deleteLink, setChildLink, setLinkModifiers],
  );
  return { addNewLink };
}

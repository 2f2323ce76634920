/*
 * Works out which option a short link's saved destination stands for, and sends a new choice to
 * the service. The latest pending choice is shown first; once none is pending, the URL in the
 * store decides, so a refused choice falls back without extra code.
 */
import { useState } from 'react';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import type { ShareOption } from '@/modules/links/shared/constants';
import type { Link } from '@/modules/links/shared/Link';
import type { ShortLink } from './ShortLinkStore';
import { buildDestinationUrl, findShareOption } from './shortLinkUrls';
import { useUpdateShortLinkDestination } from './useUpdateShortLinkDestination';

/** Where the short link leads: to the URL of an `option` or, for example after the link's URL has changed, to `otherUrl`. */
export function useDestinationChoice({ id, url, rules }: Link, shortLink: ShortLink | undefined) {
  const { username } = useSelectedAccount();
  const { updateShortLinkDestination } = useUpdateShortLinkDestination();
  const [pending, setPending] = useState<readonly ShareOption[]>([]);
  const destination = { username, linkUrl: url, id, rules };
  const savedUrl = shortLink?.destinationUrl || undefined;
  const option = pending.at(-1) ?? findShareOption(savedUrl, destination);

  async function choose(shareOption: ShareOption) {
    if (!shortLink) return;
    setPending((options) => [...options, shareOption]);
    await updateShortLinkDestination(shortLink.uuid, buildDestinationUrl({ ...destination, shareOption }));
    // Drops the oldest choice, which relies on updates ending in the order they were sent. With
    // DIRECT and then TO_PROFILE pending, the end of the first leaves TO_PROFILE shown.
    setPending((options) => options.slice(1));
  }

  return { option, otherUrl: option ? undefined : savedUrl, choose };
}

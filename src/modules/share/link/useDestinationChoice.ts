import { useState } from 'react';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { ShareOption } from '@/modules/links/shared/constants';
import type { Link } from '@/modules/links/shared/Link';
import type { ShortLink } from './ShortLinkStore';
import { buildDestinationUrl } from './shortLinkUrls';
import { useUpdateShortLinkDestination } from './useUpdateShortLinkDestination';

/**
 * Where the short link leads; undefined while that is unknown. Unlike `useChoice` it also saves the option that is
 * already selected: that is how a short link catches up with a link whose URL has changed.
 */
export function useDestinationChoice({ id, url, rules }: Link, shortLink: ShortLink | undefined) {
  const { username } = useSelectedAccount();
  const { updateShortLinkDestination } = useUpdateShortLinkDestination();
  const [pending, setPending] = useState<readonly ShareOption[]>([]);

  async function choose(shareOption: ShareOption) {
    if (!shortLink) return;
    setPending((options) => [...options, shareOption]);
    const destinationUrl = buildDestinationUrl({ username, linkUrl: url, id, rules, shareOption });
    await updateShortLinkDestination(shortLink.uuid, destinationUrl, shareOption);
    setPending((options) => options.slice(1));
  }

  return { destination: pending.at(-1) ?? savedOption(shortLink), choose };
}

function savedOption(shortLink: ShortLink | undefined): ShareOption | undefined {
  if (shortLink?.isInternal === undefined) return undefined;
  return shortLink.isInternal ? ShareOption.TO_PROFILE : ShareOption.DIRECT;
}

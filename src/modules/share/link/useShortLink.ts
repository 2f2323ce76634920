import { useEffect, useState } from 'react';
import { MessageCode } from '@/api/generated/enumerations';
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import type { Link } from '@/modules/links/shared/Link';
import { useShortLinkStore } from './ShortLinkStore';
import { buildDestinationUrl } from './shortLinkUrls';
import { useGetOrCreateShortLink } from './useGetOrCreateShortLink';
import { useGetShortLink } from './useGetShortLink';

/** A link's short link, which is created when it is first needed. A link with an invalid or unsafe URL gets none. */
export function useShortLink({ link }: { link: Link }) {
  const { id, url, rules, messages, modifiers } = link;
  const { username } = useSelectedAccount();
  const { getShortLink } = useGetShortLink();
  const { getOrCreateShortLink } = useGetOrCreateShortLink();
  const uuid = useShortLinkStore(({ uuidsByLinkId }) => uuidsByLinkId.get(id)) ?? modifiers?.shortLinkUuid ?? '';
  const shortLink = useShortLinkStore(({ shortLinks }) => shortLinks.get(uuid));
  /** The uuid for which the last request ended; empty if that was a get-or-create. */
  const [attemptedUuid, setAttemptedUuid] = useState<string>();

  const isExcluded = messages?.some(({ code }) => code === MessageCode.InvalidUrl || code === MessageCode.UnsafeUrl);
  const isMissing = !isExcluded && !shortLink;
  const hasError = isMissing && attemptedUuid === uuid;
  const loading = isMissing && !hasError;
  const defaultDestination = buildDestinationUrl({ username, linkUrl: url, id, rules });

  useEffect(() => {
    if (!loading) return;
    // A remembered short link that can't be read is an error: a new one would orphan the URL that was already shared.
    const request = uuid ? getShortLink(uuid) : getOrCreateShortLink(id, defaultDestination);
    void request.then(() => setAttemptedUuid(uuid));
  }, [loading, uuid, id, defaultDestination, getShortLink, getOrCreateShortLink]);

  return { shortLink, loading, hasError, retry: () => setAttemptedUuid(undefined) };
}

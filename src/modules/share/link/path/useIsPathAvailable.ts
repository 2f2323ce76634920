/*
 * Asks the server whether a path is free, either at once, as on saving, or after a pause in
 * typing. Both ways share one query, which reports its own failure and returns "unknown" instead
 * of throwing it on.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useIsPathAvailableLazyQuery } from '@/api/generated/operations';
import { watchAccount } from '@/services/graphql/watchAccount';
import { showShortLinkError } from '../shortLinkRequests';
import type { Availability } from './pathRules';

const TYPING_PAUSE_MS = 500;

export function useIsPathAvailable() {
  // A path can be taken at any time, so no answer is reused.
  const [query] = useIsPathAvailableLazyQuery({ fetchPolicy: 'no-cache' });
  const isPathAvailable = useCallback(
    async (path: string): Promise<Availability> => {
      // Must come before the query, so that an account change during it is noticed and no error
      // appears.
      const hasAccountChanged = watchAccount();
      const { data, error } = await query({ variables: { path } });
      if (!error) return data?.isPathAvailable ? 'free' : 'taken';
      if (!hasAccountChanged()) showShortLinkError('availability');
      return 'unknown';
    },
    [query],
  );
  return { isPathAvailable };
}

/** Checks a path once the user has stopped typing. `status` is always about the text of the last `check`. */
export function useAvailabilityWhileTyping() {
  const { isPathAvailable } = useIsPathAvailable();
  const [status, setStatus] = useState<Availability | 'checking'>();
  const latestTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(latestTimer.current), []);

  function check(path: string) {
    clearTimeout(latestTimer.current);
    setStatus(undefined);
    const timer = setTimeout(() => {
      setStatus('checking');
      // `clearTimeout` can't stop a request already sent, so an answer counts only if its timer is
      // still the latest.
      void isPathAvailable(path).then((availability) => latestTimer.current === timer && setStatus(availability));
    }, TYPING_PAUSE_MS);
    latestTimer.current = timer;
  }

  return { status, check };
}

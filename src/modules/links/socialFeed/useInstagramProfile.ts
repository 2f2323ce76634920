/*
 * Loads the Instagram profile for a feed and keeps it together with the integration it belongs to.
 * That pairing lets a render tell a fitting result from one left over from another integration.
 */
import { useEffect, useState } from 'react';
import { SocialFeedType } from '@/api/generated/enumerations';
import { InstagramBusinessUtils, type InstagramBusinessProfile } from './InstagramBusinessUtils';
import type { SocialFeed } from './SocialFeed';

type Result = { integrationId: string; profile: InstagramBusinessProfile | null };

/** Fetches the profile of an Instagram feed's account. Other feed types have no `user`. */
export function useInstagramProfile({ type, socialIntegration }: SocialFeed) {
  const [result, setResult] = useState<Result>();
  const integrationId = type === SocialFeedType.Instagram ? socialIntegration?.id : undefined;

  useEffect(() => {
    if (!integrationId) return;
    // Cleanup clears this flag on unmount or when the id changes, so a late answer is dropped.
    let isCurrent = true;
    void InstagramBusinessUtils.getInstagramBusinessProfile(integrationId).then((profile) => {
      if (isCurrent) setResult({ integrationId, profile });
    });
    return () => {
      isCurrent = false;
    };
  }, [integrationId]);

  // A failed lookup is stored too, with a null profile, and so ends the loading state.
  const current = result?.integrationId === integrationId ? result : undefined;
  return { user: current?.profile?.user, isLoading: Boolean(integrationId) && !current };
}

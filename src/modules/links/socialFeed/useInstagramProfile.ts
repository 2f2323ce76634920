import { useEffect, useState } from 'react';
import { SocialFeedType } from '@/api/generated/enumerations';
import { InstagramBusinessUtils, type InstagramBusinessProfile } from './InstagramBusinessUtils';
import type { SocialFeed } from './SocialFeed';

type Answer = { integrationId: string; profile: InstagramBusinessProfile | null };

/** The account behind an Instagram feed. Other feeds name none. */
export function useInstagramProfile({ type, socialIntegration }: SocialFeed) {
  const [answer, setAnswer] = useState<Answer>();
  const integrationId = type === SocialFeedType.Instagram ? socialIntegration?.id : undefined;

  useEffect(() => {
    if (!integrationId) return;
    let isCurrent = true;
    void InstagramBusinessUtils.getInstagramBusinessProfile(integrationId).then((profile) => {
      if (isCurrent) setAnswer({ integrationId, profile });
    });
    return () => {
      isCurrent = false;
    };
  }, [integrationId]);

  const own = answer?.integrationId === integrationId ? answer : undefined;
  return { user: own?.profile?.user, isLoading: Boolean(integrationId) && !own };
}

import { useEffect, useState } from 'react';
import { SocialFeedType } from '../../../api/generated/enumerations';
import { InstagramBusinessUtils, type InstagramBusinessProfile } from './InstagramBusinessUtils';
import type { SocialFeed } from './SocialFeed';

/** The account behind an Instagram feed. Other feeds name none. */
export function useInstagramProfile({ type, socialIntegration }: SocialFeed) {
  const [profile, setProfile] = useState<InstagramBusinessProfile | null>(null);
  const [isLoading, setIsLoading] = useState(false);
  const integrationId = type === SocialFeedType.Instagram ? socialIntegration?.id : undefined;

  useEffect(() => {
    if (!integrationId) return;
    let isCurrent = true;
    setIsLoading(true);
    void InstagramBusinessUtils.getInstagramBusinessProfile(integrationId).then((answer) => {
      if (!isCurrent) return;
      setProfile(answer);
      setIsLoading(false);
    });
    return () => {
      isCurrent = false;
    };
  }, [integrationId]);

  return { user: profile?.user, isLoading };
}

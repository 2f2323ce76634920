import { NetworkStatus } from '@apollo/client';
import { useLayoutEffect } from 'react';
import { useFollowersAreEnabledQuery, useGetUserQuery } from '@/api/generated/operations';
import { useUserStore } from '@/core/user/UserStore';
import { platform } from '@/platform/device';
import { useAuthState } from './useAuthState';

/** Keeps the user store in step with the sign-in, and tells how the user's record is doing. */
export function useUserState() {
  const isAuthenticated = useAuthState();
  const { user, setUser } = useUserStore();
  const record = useGetUserQuery({
    variables: { platform },
    skip: !isAuthenticated,
    notifyOnNetworkStatusChange: true,
  });
  const currentUser = record.data?.currentUser;

  // Before the effects of the screens inside: those of the next session must not find the former user.
  useLayoutEffect(() => {
    if (!isAuthenticated) setUser(null);
    else if (currentUser) setUser(currentUser);
  }, [isAuthenticated, currentUser, setUser]);

  return {
    isAuthenticated,
    isLoadingUserData: record.loading,
    isLoadingUserDataNetworkStatus: record.networkStatus,
    hasLoadedUserData: record.called && record.previousData !== undefined,
    /** Signed in, but nobody knows as whom: the user can try again or log out. It holds while they try. */
    hasFailedToLoadUser:
      isAuthenticated && !currentUser && !user && (!record.loading || record.networkStatus === NetworkStatus.refetch),
    reFetchUser: () => record.refetch(),
    ...useSubscriberNotifications(user?.selectedAccount?.uuid),
  };
}

function useSubscriberNotifications(accountUuid: string | null | undefined) {
  const { data } = useFollowersAreEnabledQuery({
    variables: { account: { uuid: accountUuid ?? '' } },
    skip: !accountUuid,
  });
  const answer = accountUuid ? data?.followersAreEnabled : undefined;
  return {
    isSubscriberNotificationsFeatureEnabled: answer?.enabled ?? false,
    hasSubscriberNotificationsFeatureAccess: answer?.hasFeatureAccess ?? false,
  };
}

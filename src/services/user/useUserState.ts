import { NetworkStatus } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useLayoutEffect } from 'react';
import { FollowersAreEnabledDocument, useFollowersAreEnabledQuery, useGetUserQuery } from '@/api/generated/operations';
import { onAppForegrounded } from '@/core/appState';
import { useUserStore } from '@/core/user/UserStore';
import { platform } from '@/platform/device';
import { refetchQuery } from '../graphql/refetch';
import { useRepeatUntilLoaded } from '../graphql/repeatedLoads';
import { followSelectedAccount } from './followSelectedAccount';
import { useAuthState } from './useAuthState';

/** Syncs the user store with the authentication state, and returns the status of the user query. */
export function useUserState() {
  const isAuthenticated = useAuthState();
  const { user, setUser } = useUserStore();
  const query = useGetUserQuery({
    variables: { platform },
    skip: !isAuthenticated,
    notifyOnNetworkStatusChange: true,
  });
  const currentUser = query.data?.currentUser;

  // A layout effect runs before the screens' effects, which must not see the previous session's user.
  useLayoutEffect(() => {
    if (!isAuthenticated) setUser(null);
    else if (currentUser) setUser(currentUser);
  }, [isAuthenticated, currentUser, setUser]);

  const client = useApolloClient();
  const hasUser = user !== null;
  // Another account may have been selected on the web, and the next change would go there.
  useEffect(() => {
    if (!hasUser) return;
    const subscription = onAppForegrounded(() => void followSelectedAccount(client).catch(() => undefined));
    return () => subscription.remove();
  }, [hasUser, client]);

  return {
    isAuthenticated,
    isLoadingUserData: query.loading,
    isLoadingUserDataNetworkStatus: query.networkStatus,
    hasLoadedUserData: query.called && query.previousData !== undefined,
    /** Signed in, but the user query failed: the user can retry or log out. Stays true during a retry. */
    hasFailedToLoadUser:
      isAuthenticated && !currentUser && !user && (!query.loading || query.networkStatus === NetworkStatus.refetch),
    reFetchUser: () => query.refetch(),
    ...useSubscriberNotifications(user?.selectedAccount?.uuid),
  };
}

function useSubscriberNotifications(accountUuid: string | null | undefined) {
  const variables = { account: { uuid: accountUuid ?? '' } };
  const { data, error } = useFollowersAreEnabledQuery({ variables, skip: !accountUuid });
  useRepeatUntilLoaded(error, refetchQuery({ query: FollowersAreEnabledDocument, variables }));
  const followers = accountUuid ? data?.followersAreEnabled : undefined;
  return {
    isSubscriberNotificationsFeatureEnabled: followers?.enabled ?? false,
    hasSubscriberNotificationsFeatureAccess: followers?.hasFeatureAccess ?? false,
  };
}

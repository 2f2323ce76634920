import { NetworkStatus } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useLayoutEffect } from 'react';
import { FollowersAreEnabledDocument, useFollowersAreEnabledQuery, useGetUserQuery } from '@/api/generated/operations';
import { useUserStore } from '@/core/user/UserStore';
import { platform } from '@/platform/device';
import { checkAccountOnReturn } from '../graphql/accountCheck';
import { refetchQuery } from '../graphql/refetch';
import { useRepeatUntilLoaded } from '../graphql/repeatedLoads';
import { refetchUser } from './refetchUser';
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
  useEffect(() => {
    if (!hasUser) return;
    return checkAccountOnReturn((signal) => refetchUser(client, signal));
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

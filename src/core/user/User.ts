import type { GetUserQuery } from '@/api/generated/types';
import { Environment } from '../settings/Environment';

/** The signed-in user, with all their accounts and the selected one. */
export type User = NonNullable<GetUserQuery['currentUser']>;

/** Whether or not one is selected: that one may have been deleted on the web. */
export const hasAccount = (user: User | null): boolean => Boolean(user?.selectedAccount || user?.accounts?.length);

type Named = {
  username?: string | null;
  selectedAccount?: { username?: string | null } | null;
};

/** The username of the public page: the selected account's, or else the user's own. */
export const getUsernameFromUser = (user: Named | null | undefined): string =>
  user?.selectedAccount?.username ?? user?.username ?? '';

export const getProfileUriFromUser = (user: Named | null | undefined): string =>
  `${Environment.PROFILE_ENDPOINT}/${getUsernameFromUser(user)}`;

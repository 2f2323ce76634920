/*
 * Derives the profile's URI from the user in the store.
 */
import { getProfileUriFromUser } from '@/core/user/User';
import { useUserStore } from '@/core/user/UserStore';

export const useProfileUri = (): string => useUserStore(({ user }) => getProfileUriFromUser(user));

import { getProfileUriFromUser } from './User';
import { useUserStore } from './UserStore';

/** The URL of the creator's public page. */
export const useProfileUri = (): string => useUserStore(({ user }) => getProfileUriFromUser(user));

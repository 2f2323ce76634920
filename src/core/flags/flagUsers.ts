import { deviceId } from '@/platform/deviceId';
import type { FlagUser } from '@/platform/flagProject';
import { MetadataStore } from '../MetadataStore';
import type { User } from '../user/User';

/** The main project targets accounts, so each of a user's accounts can have different features. */
export function createMainFlagsUser(user: User | null, locale: string): FlagUser {
  const { ip } = MetadataStore.getState();
  const email = user?.email ?? '';
  const account = user?.selectedAccount;
  if (!account) return { ip, locale, privateAttributes: { email } };
  return {
    userID: account.uuid ?? undefined,
    ip,
    locale,
    custom: { status: user.accounts?.find(({ id }) => id === account.id)?.status ?? 'active' },
    privateAttributes: { email, username: account.username ?? '' },
  };
}

/** The other project targets users, and the device while nobody is signed in. */
export function createUserFlagsUser(user: User | null, locale: string): FlagUser {
  const stableID = deviceId();
  if (!user) return { locale, customIDs: { stableID } };
  const account = user.selectedAccount;
  return {
    userID: user.uuid,
    locale,
    privateAttributes: { email: user.email ?? '', username: account?.username ?? '' },
    customIDs: { profileID: account?.uuid ?? undefined, stableID },
  };
}

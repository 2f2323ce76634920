import { helpCentre } from '@/platform/helpCentre';

type HelpCentreUser = {
  email?: string | null;
  realName?: string | null;
  username?: string | null;
  selectedAccount?: { uuid?: string | null; intercomHash?: string | null } | null;
};

let latest: Promise<void> = Promise.resolve();

/** One after the other: a log-out must not be overtaken by the log-in before it. Nobody is told of a failure. */
const inTurn = (change: () => Promise<void>): Promise<void> => (latest = latest.then(change).catch(() => undefined));

/** Who asks in the help centre: the account, proved by a hash that only the service can make. */
export const Intercom = {
  async setUser({ email, realName, username, selectedAccount }: HelpCentreUser): Promise<void> {
    const { uuid, intercomHash } = selectedAccount ?? {};
    if (!uuid || !intercomHash) return;
    await inTurn(async () => {
      await helpCentre.logOut();
      await helpCentre.setUserHash(intercomHash);
      await helpCentre.logIn({ userId: uuid, email: email ?? '' });
      await helpCentre.updateUser({
        name: realName ?? '',
        email: email ?? '',
        customAttributes: {
          AccountTimezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
          AccountUsername: username ?? '',
        },
      });
    });
  },

  logOut: (): void => void inTurn(helpCentre.logOut),
};

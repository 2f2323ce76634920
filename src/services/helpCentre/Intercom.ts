import { appLinks } from '@/core/settings/appLinks';
import { helpCentre } from '@/platform/helpCentre';
import type { HelpSpace } from '@/platform/helpCentre.types';
import { Linking } from '../Linking';

type HelpCentreUser = {
  email?: string | null;
  realName?: string | null;
  username?: string | null;
  selectedAccount?: { uuid?: string | null; intercomHash?: string | null } | null;
};

let queue: Promise<void> = Promise.resolve();

/** Runs SDK calls in order, so that a slow log-in can't finish after the log-out that follows it. Ignores failures. */
const enqueue = (task: () => Promise<void>): Promise<void> => (queue = queue.then(task).catch(() => undefined));

const webPages: Record<HelpSpace, string> = { articles: appLinks.HELP_CENTRE, messenger: appLinks.CONTACT };

/** The help centre. Its SDK knows the selected account, verified by a hash that the service signs. */
export const Intercom = {
  async setUser({ email, realName, username, selectedAccount }: HelpCentreUser): Promise<void> {
    const { uuid, intercomHash } = selectedAccount ?? {};
    if (!uuid || !intercomHash) return;
    await enqueue(async () => {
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

  /** Lets replies arrive as notifications. A log-out undoes it. */
  setPushToken: (token: string): void => void enqueue(() => helpCentre.setPushToken(token)),

  logOut: (): void => void enqueue(helpCentre.logOut),

  /** Opens the help centre's website if the SDK can't show itself. */
  async present(space: HelpSpace): Promise<void> {
    if (!(await helpCentre.present(space).catch(() => false))) Linking.openURL(webPages[space]);
  },
};

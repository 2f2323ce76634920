import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { sessionEnded } from '@/core/session/events';
import type { User } from '@/core/user/User';
import { UserStateEvents } from '@/core/user/UserStateEvents';
import { ShopSearchHistoryStore } from '@/modules/shop/search/ShopSearchHistoryStore';
import { AppIntroduction } from '@/navigation/introduction/AppIntroduction';
import { engagement } from '@/platform/engagement';
import { deviceLanguage } from '@/platform/locale';
import { Intercom } from '@/services/helpCentre/Intercom';
import { PushNotifications } from '@/services/push/PushNotifications';
import { trackWhetherUserHasAccount } from './prefetchFirstScreen';

const { onUserSignedIn, onAccountCreated, onUserSignedOut } = UserStateEvents;

/** Registers what must happen when a user signs in or out. Calling it again changes nothing. */
export function registerUserReactions(): void {
  onUserSignedIn.register(identifyEverywhere);
  onAccountCreated.register(introduceAccount);
  onUserSignedOut.register(forgetUser);
  sessionEnded.register(forgetSearches);
  AppIntroduction.registerListeners();
  trackWhetherUserHasAccount();
}

/** The SDKs keep the account that was selected at sign-in, even after an account switch. */
function identifyEverywhere(user: User): void {
  describeToMonitoring(user);
  if (user.selectedAccount) {
    CrashReporting.setUser(user);
    identifyToEngagement(user);
    engagement.setLanguage(deviceLanguage);
    void Intercom.setUser(user);
    void PushNotifications.registerIfGranted().catch(() => undefined);
  }
  PushNotifications.setBadgeCount(0);
}

function introduceAccount(user: User): void {
  void Intercom.setUser(user);
  identifyToEngagement(user);
}

function forgetUser(): void {
  Intercom.logOut();
  CrashReporting.setUser(null);
}

/** What is stored must go even if the shop wasn't opened since the start. */
const forgetSearches = () => ShopSearchHistoryStore.getState().resetAllSearchHistory();

const describeToMonitoring = ({ uuid, id, selectedAccount }: User) =>
  CrashReporting.setExtraEventData({
    userUuid: uuid,
    userId: id,
    selectedAccountUuid: selectedAccount?.uuid,
    selectedAccountId: selectedAccount?.id,
  });

function identifyToEngagement({ selectedAccount }: User): void {
  if (selectedAccount?.uuid) engagement.identify(selectedAccount.uuid);
}

import type { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys, AsyncStorageSessionKeys } from '@/core/storage/AsyncStorageKeys';
import { AsyncStorageSession } from '@/core/storage/AsyncStorageSession';

export type Hint = {
  key: string;
  /** Keeps the dismissal. By default it lasts for good. */
  storage?: Pick<typeof AsyncStorage, 'getItem' | 'setItem'>;
  /** What storage holds after the dismissal. */
  dismissedAs?: string;
  showsOnReadError?: boolean;
  /** For the log. */
  readError?: string;
  saveError?: string;
};

/** Everything in the shop that shows until it is dismissed. */
export const hints = {
  tabBadge: {
    key: AsyncStorageKeys.DizoShopTabBadgeTapped,
    readError: 'Error reading Shop Tab Badge Visibility:',
    saveError: 'Error saving Shop Tab Badge visibility to AsyncStorage:',
  },
  tabTooltip: {
    key: AsyncStorageKeys.DizoShopTabTooltipCompleted,
    showsOnReadError: true,
    readError: 'Error reading Shop Tab Tooltip Visibility:',
    saveError: 'Error saving Shop Tab Tooltip Visibility to AsyncStorage:',
  },
  shareButton: {
    key: AsyncStorageKeys.DizoShareTooltipCompleted,
    readError: 'Error reading share tooltip visibility:',
    saveError: 'Error saving share tooltip visibility to AsyncStorage:',
  },
  earnings: { key: AsyncStorageKeys.DizoEarningsUpsellTooltipShown },
  newUserCard: {
    key: AsyncStorageKeys.DizoNewUserShopModalDismissed,
    readError: 'Error reading post modal visibility:',
    saveError: 'Error saving post modal visibility to AsyncStorage:',
  },
  switchLinksCard: {
    key: AsyncStorageKeys.DizoAutoAffiliateLinksModalDismissed,
    readError: 'Error reading auto affiliate link modal visibility:',
    saveError: 'Error saving auto affiliate link modal visibility to AsyncStorage:',
  },
  createPostCard: {
    key: AsyncStorageKeys.DizoCreateShoppablePostCardDismissed,
    readError: 'Error reading create shoppable post card Visibility:',
    saveError: 'Error saving create shoppable post card Visibility to AsyncStorage:',
  },
  myProducts: {
    key: AsyncStorageKeys.DizoMyProductsTooltipCompleted,
    readError: 'Error reading tooltip visibility:',
    saveError: 'Error saving tooltip visibility to AsyncStorage:',
  },
  commissionBonus: {
    key: AsyncStorageSessionKeys.DizoCommissionBonusViewed,
    storage: AsyncStorageSession,
    readError: 'Error reading commission bonus visibility:',
    saveError: 'Error saving commission bonus visibility to AsyncStorage:',
  },
  walletSetUpInvitation: { key: AsyncStorageKeys.DizoWalletSetupShopSeen },
  walletApplyInvitation: { key: AsyncStorageKeys.DizoWalletApplyAlertSeen },
  amazonNotice: { key: AsyncStorageKeys.AmazonOnboardingEnrollmentOngoing, dismissedAs: 'false' },
  collectionTutorial: { key: AsyncStorageKeys.DizoOnboardingCollectionCompleted },
  postTutorial: { key: AsyncStorageKeys.DizoOnboardingPostCompleted },
} satisfies Record<string, Hint>;

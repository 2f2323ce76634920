/*
 * Lists the hints with the storage key of each one's dismissal, and settings only where they
 * differ from the defaults. Nothing here reads or writes storage: an entry is plain data for the
 * code that does. Because the list is checked with `satisfies`, the names of its entries stay
 * known, and a misspelt one doesn't compile.
 */
import type { AsyncStorage } from '@/core/storage/AsyncStorage';
import { AsyncStorageKeys, AsyncStorageSessionKeys } from '@/core/storage/AsyncStorageKeys';
import { AsyncStorageSession } from '@/core/storage/AsyncStorageSession';

/**
 * Only the key is required. `amazonNotice` stores its dismissal as the text 'false', which is
 * truthy in JavaScript, so a plain truthiness check of the stored value would misread it.
 */
export type Hint = {
  /**
   * Two hints with the same key and storage would be dismissed together. After a change of key, an
   * earlier dismissal is no longer found.
   */
  key: string;
  /** Keeps the dismissal. By default it lasts for good. */
  storage?: Pick<typeof AsyncStorage, 'getItem' | 'setItem'>;
  /** What storage holds after the dismissal. */
  dismissedAs?: string;
  /**
   * Matters when it is unknown whether the hint was dismissed. Only `tabTooltip` sets it.
   */
  showsOnReadError?: boolean;
  /** For the log. */
  readError?: string;
  /**
   * Set together with `readError` or not at all: the earnings hint, the wallet invitations, the
   * Amazon notice and the tutorials have neither.
   */
  saveError?: string;
};

/** Everything in the shop that shows until it is dismissed. */
export const hints = {
  tabBadge: {
    key: AsyncStorageKeys.ShopTabBadgeTapped,
    readError: 'Error reading Shop Tab Badge Visibility:',
    saveError: 'Error saving Shop Tab Badge visibility to AsyncStorage:',
  },
  tabTooltip: {
    key: AsyncStorageKeys.ShopTabTooltipCompleted,
    showsOnReadError: true,
    readError: 'Error reading Shop Tab Tooltip Visibility:',
    saveError: 'Error saving Shop Tab Tooltip Visibility to AsyncStorage:',
  },
  shareButton: {
    key: AsyncStorageKeys.ShopShareTooltipCompleted,
    readError: 'Error reading share tooltip visibility:',
    saveError: 'Error saving share tooltip visibility to AsyncStorage:',
  },
  earnings: { key: AsyncStorageKeys.EarningsUpsellTooltipShown },
  newUserCard: {
    key: AsyncStorageKeys.NewUserShopModalDismissed,
    readError: 'Error reading post modal visibility:',
    saveError: 'Error saving post modal visibility to AsyncStorage:',
  },
  switchLinksCard: {
    key: AsyncStorageKeys.AutoAffiliateLinksModalDismissed,
    readError: 'Error reading auto affiliate link modal visibility:',
    saveError: 'Error saving auto affiliate link modal visibility to AsyncStorage:',
  },
  createPostCard: {
    key: AsyncStorageKeys.CreateShoppablePostCardDismissed,
    readError: 'Error reading create shoppable post card Visibility:',
    saveError: 'Error saving create shoppable post card Visibility to AsyncStorage:',
  },
  myProducts: {
    key: AsyncStorageKeys.ShopMyProductsTooltipCompleted,
    readError: 'Error reading tooltip visibility:',
    saveError: 'Error saving tooltip visibility to AsyncStorage:',
  },
  commissionBonus: {
    key: AsyncStorageSessionKeys.CommissionBonusViewed,
    storage: AsyncStorageSession,
    readError: 'Error reading commission bonus visibility:',
    saveError: 'Error saving commission bonus visibility to AsyncStorage:',
  },
  walletSetUpInvitation: { key: AsyncStorageKeys.WalletSetupShopSeen },
  walletApplyInvitation: { key: AsyncStorageKeys.WalletApplyAlertSeen },
  amazonNotice: { key: AsyncStorageKeys.AmazonOnboardingEnrollmentOngoing, dismissedAs: 'false' },
  collectionTutorial: { key: AsyncStorageKeys.ShopOnboardingCollectionCompleted },
  postTutorial: { key: AsyncStorageKeys.ShopOnboardingPostCompleted },
} satisfies Record<string, Hint>;

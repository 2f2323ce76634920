import { AsyncStorageKeys } from '@/core/storage/AsyncStorageKeys';

export type Hint = {
  key: string;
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
  amazonNotice: { key: AsyncStorageKeys.AmazonOnboardingEnrollmentOngoing, dismissedAs: 'false' },
  collectionTutorial: { key: AsyncStorageKeys.DizoOnboardingCollectionCompleted },
  postTutorial: { key: AsyncStorageKeys.DizoOnboardingPostCompleted },
} satisfies Record<string, Hint>;

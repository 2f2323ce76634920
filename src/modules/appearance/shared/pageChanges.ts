import { createAccountStore, hookFor } from '@/core/stores';

/** When the public page last changed, in milliseconds, or 0. Its previews load it again. */
const PageChangeStore = createAccountStore(() => ({ changedAt: 0 }));

const usePageChangeStore = hookFor(PageChangeStore);

export const usePageChangedAt = (): number => usePageChangeStore(({ changedAt }) => changedAt);

/** Call it after the service has accepted a change that visitors see. */
export const markPageChanged = (): void =>
  // Two changes within a millisecond are still two.
  PageChangeStore.setState(({ changedAt }) => ({ changedAt: Math.max(Date.now(), changedAt + 1) }));

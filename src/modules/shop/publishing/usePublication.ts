import { createAccountStore, hookFor } from '@/core/stores';
import { UserStore } from '@/core/user/UserStore';
import { waitWhileOpen } from '@/platform/waitWhileOpen';
import { prepareChange } from '@/services/graphql/queue';
import { useSetShopEnabled } from '../shared/useSetShopEnabled';

/**
 * Holds the publication from the press until the service has answered. Losing it, as when another account is selected on
 * the web, drops it.
 */
const PublicationStore = createAccountStore<{ publication: symbol | null }>(() => ({ publication: null }));
const usePublicationStore = hookFor(PublicationStore);

// Published elsewhere in the meantime, the shop may have been hidden again by the time this publication is due.
UserStore.subscribe(({ user }) => {
  if (user?.selectedAccount?.isStoreTabEnabled) PublicationStore.setState({ publication: null });
});

/** The creator reads that the shop is live before the banner goes. */
const READING_MS = 3000;

export function usePublication() {
  const { isShopEnabled, onToggleShopEnabled } = useSetShopEnabled();
  const isPublishing = usePublicationStore(({ publication }) => publication !== null);

  /** Goes on when the tab is left, and an account switch or a log-out waits for it. */
  function publishSoon() {
    const publication = Symbol('publication');
    const isDropped = () => PublicationStore.getState().publication !== publication;
    PublicationStore.setState({ publication });
    const readingTime = waitWhileOpen(READING_MS);
    void prepareChange(() => readingTime).then(async () => {
      if (isDropped()) return;
      await onToggleShopEnabled(true);
      if (!isDropped()) PublicationStore.setState({ publication: null });
    });
  }

  return { isPublished: isShopEnabled, isPublishing, publishSoon };
}

import { createAccountStore, hookFor } from '@/core/stores';
import { UserStore } from '@/core/user/UserStore';
import { useSetShopEnabled } from '../shared/useSetShopEnabled';

/** Holds the publication from the press until the service has answered. Losing it, as at an account switch, drops it. */
const PublicationStore = createAccountStore<{ publication: symbol | null }>(() => ({ publication: null }));
const usePublicationStore = hookFor(PublicationStore);

// Published elsewhere in the meantime, the shop may have been hidden again by the time this publication is due.
UserStore.subscribe(({ user }) => {
  if (user?.selectedAccount?.isStoreTabEnabled) PublicationStore.setState({ publication: null });
});

/** The creator reads that the shop is live before the banner goes. */
const delay = 3000;

export function usePublication() {
  const { isShopEnabled, onToggleShopEnabled } = useSetShopEnabled();
  const isPublishing = usePublicationStore(({ publication }) => publication !== null);

  /** Goes on when the tab is left. */
  function publishSoon() {
    const publication = Symbol('publication');
    const isDropped = () => PublicationStore.getState().publication !== publication;
    PublicationStore.setState({ publication });
    setTimeout(async () => {
      if (isDropped()) return;
      await onToggleShopEnabled(true);
      if (!isDropped()) PublicationStore.setState({ publication: null });
    }, delay);
  }

  return { isPublished: isShopEnabled, isPublishing, publishSoon };
}

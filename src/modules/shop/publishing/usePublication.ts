import { createAccountStore, hookFor } from '@/core/stores';
import { useSetShopEnabled } from '../shared/useSetShopEnabled';

/** Holds the publication from the press until the service has answered. Losing it, as at an account switch, drops it. */
const PublicationStore = createAccountStore<{ publication: symbol | null }>(() => ({ publication: null }));
const usePublicationStore = hookFor(PublicationStore);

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

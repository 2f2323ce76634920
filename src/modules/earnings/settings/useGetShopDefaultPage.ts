/*
 * Tells whether the selected account opens on its shop and lets the user switch that. The shown
 * value comes from the user store, while a toggle goes through the user queue as a mutation with
 * an optimistic cache write.
 */
import { DefaultProfilePage } from '@/api/generated/enumerations';
import { SetDefaultProfilePageDocument } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { selectedAccountId } from '@/core/user/selectedAccount';
import { useUserStore } from '@/core/user/UserStore';
import { markPageChanged } from '@/modules/appearance/shared/pageChanges';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { userRequest } from '@/services/user/refetchUser';
import { userQueue } from '@/services/user/userQueue';

/** Whether visitors of the selected account's page see its shop first. */
export function useGetShopDefaultPage() {
  const saveChange = useSaveChange();
  const logger = useLogger();
  // Undefined without a user or a selected account, and the hook then reports that the shop is not
  // the default page.
  const defaultPage = useUserStore(({ user }) => user?.selectedAccount?.defaultProfilePage);

  async function onToggleShopDefaultPage(enabled: boolean): Promise<boolean> {
    const id = selectedAccountId();
    // Without a selected account nothing is sent, and the caller gets false, as it does when the
    // save yields no data.
    if (!id) return false;
    const defaultProfilePage = enabled ? DefaultProfilePage.Store : DefaultProfilePage.Links;
    const { data } = await saveChange({
      mutation: SetDefaultProfilePageDocument,
      variables: { id, defaultProfilePage },
      queue: userQueue,
      optimisticUpdate: (cache) =>
        cache.modify({ id: `Account:${id}`, fields: { defaultProfilePage: () => defaultProfilePage } }),
      recoverResponse(cache) {
        const stored = cache.readQuery(userRequest)?.currentUser?.selectedAccount;
        // A stored page equal to the wanted one stands in for the mutation's response; with a
        // different one there is nothing to recover.
        return stored?.defaultProfilePage === defaultProfilePage ? { setDefaultProfilePage: stored } : undefined;
      },
      onSaved: markPageChanged,
      onFailed(error) {
        logger.error('useSetDefaultProfilePageMutation', error);
        defaultErrorHandler();
      },
    });
    return Boolean(data);
  }

  return { isShopDefaultPage: defaultPage === DefaultProfilePage.Store, onToggleShopDefaultPage };
}

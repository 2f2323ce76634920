import { OptIntoCommerceConciergeDocument } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { watchAccount } from '@/services/graphql/watchAccount';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { ConciergeState } from '../conciergeState';
import { useShopSettings } from '../shared/useShopSettings';
import { useShopSettingsChanges } from '../shared/useShopSettingsChanges';

/** Returns a function that asks the service to fill the shop, and resolves to whether it will. */
export function useOptIntoCommerceConcierge() {
  const saveChange = useSaveChange();
  const logger = useLogger();
  const { conciergeShopState } = useShopSettings();
  const { setCommerceConciergeShopState } = useShopSettingsChanges();

  // Silent, because only the answer matters to the creator.
  const announce = (state: typeof conciergeShopState) => setCommerceConciergeShopState(state, { isSilent: true });

  return async (): Promise<boolean> => {
    const accountUuid = selectedAccountUuid();
    const hasAccountChanged = watchAccount();
    const isAnnounced = await announce(ConciergeState.importing);
    if (hasAccountChanged()) return false;
    const { data } = await saveChange({
      mutation: OptIntoCommerceConciergeDocument,
      variables: { accountUuid },
      onFailed(error) {
        logger.error('useOptIntoCommerceConciergeMutation', error);
        defaultErrorHandler();
      },
    });
    if (hasAccountChanged()) return false;
    const isAccepted = data?.optIntoCommerceConcierge ?? false;
    // The service may also answer no.
    if (data && !isAccepted) defaultErrorHandler();
    // The shop must announce the products if they come, and only then.
    if (isAccepted !== isAnnounced) await announce(isAccepted ? ConciergeState.importing : conciergeShopState);
    return isAccepted;
  };
}

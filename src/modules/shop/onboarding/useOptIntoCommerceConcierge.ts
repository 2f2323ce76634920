import { CommerceConciergeShopState } from '@/api/generated/enumerations';
import { OptIntoCommerceConciergeDocument } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { watchAccount } from '@/services/graphql/watchAccount';
import { defaultErrorHandler } from '@/services/http/errorToasts';
import { useShopSettings } from '../shared/useShopSettings';
import { useShopSettingsChanges } from '../shared/useShopSettingsChanges';

/** Returns a function that asks the service to fill the shop, and resolves to whether it will. */
export function useOptIntoCommerceConcierge() {
  const saveChange = useSaveChange();
  const logger = useLogger();
  const { conciergeShopState } = useShopSettings();
  const { setCommerceConciergeShopState } = useShopSettingsChanges();

  return async (): Promise<boolean> => {
    const accountUuid = selectedAccountUuid();
    const hasAccountChanged = watchAccount();
    const isAnnounced = await setCommerceConciergeShopState(CommerceConciergeShopState.Type_1);
    if (hasAccountChanged()) return false;
    const { data } = await saveChange({
      mutation: OptIntoCommerceConciergeDocument,
      variables: { accountUuid },
      onFailed(error) {
        logger.error('useOptIntoCommerceConciergeMutation', error);
        defaultErrorHandler();
      },
    });
    if (data?.optIntoCommerceConcierge) return true;
    if (hasAccountChanged()) return false;
    // The service may also answer no.
    if (data) defaultErrorHandler();
    // Otherwise the shop would announce products that never come.
    if (isAnnounced) await setCommerceConciergeShopState(conciergeShopState);
    return false;
  };
}

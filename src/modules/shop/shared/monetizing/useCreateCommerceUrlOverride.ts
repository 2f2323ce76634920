/*
 * Builds a function that sends the commission mutation for one link through the shared link-saving
 * hook and reports the outcome in a toast. The account is looked up when that function is called,
 * not when the hook renders, so the mutation goes out for the account selected at that moment.
 */
import { CreateCommerceUrlOverrideDocument } from '@/api/generated/operations';
import { useLogger } from '@/core/monitoring/Logger';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { useTranslation } from '@/i18n/useTranslation';
import { Toast } from '@/modules/common';
import { useSaveLinkChange } from '@/modules/links/shared/changes/useSaveLinkChange';

/** Makes a link earn commission, and says whether that worked. */
export function useCreateCommerceUrlOverride() {
  const { t } = useTranslation();
  const logger = useLogger();
  const save = useSaveLinkChange();

  return (linkId: number) =>
    save({
      linkId,
      mutation: CreateCommerceUrlOverrideDocument,
      variables: { input: { accountUuid: selectedAccountUuid(), isAutoMagical: true, linkId } },
      onSaved: () => Toast.show({ type: 'success', title: t('AutoMonetize:toastSuccess') }),
      onFailed(error) {
        // The log gets the error itself, while the creator sees only a general message.
        logger.error('useCreateCommerceUrlOverride', error);
        Toast.show({ type: 'error', title: t('AutoMonetize:toastError') });
      },
    });
}

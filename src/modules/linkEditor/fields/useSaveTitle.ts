import { UserStore } from '@/core/user/UserStore';
import { useUpdateLink } from '@/modules/links/shared/changes/useUpdateLink';
import type { Link } from '@/modules/links/shared/Link';

/** Saves a title to the backend that holds the link. */
export function useSaveTitle({ id, corvessaBackendForeignKey }: Link) {
  const { updateLink, updateCorvessaBackendLink } = useUpdateLink();
  return (title: string) => {
    if (!corvessaBackendForeignKey) return updateLink(id, { title });
    const profileName = UserStore.getState().user?.selectedAccount?.username ?? '';
    return updateCorvessaBackendLink({ id: corvessaBackendForeignKey, profileName, title }, id);
  };
}

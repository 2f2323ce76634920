/*
 * Picks the way to save a title by the link's foreign key: without one it goes through
 * `updateLink`, otherwise through `updateCorvessaBackendLink`.
 */
import { useSelectedAccount } from '@/core/user/useSelectedAccount';
import { useUpdateLink } from '@/modules/links/shared/changes/useUpdateLink';
import type { Link } from '@/modules/links/shared/Link';

/** Saves a title to the backend that holds the link. */
export function useSaveTitle({ id, corvessaBackendForeignKey }: Link) {
  const { updateLink, updateCorvessaBackendLink } = useUpdateLink();
  const { username: profileName } = useSelectedAccount();
  return (title: string) => {
    if (!corvessaBackendForeignKey) return updateLink(id, { title });
    // This call identifies the link by its foreign key together with the account's username; the
    // link's own id is passed separately.
    return updateCorvessaBackendLink({ id: corvessaBackendForeignKey, profileName, title }, id);
  };
}

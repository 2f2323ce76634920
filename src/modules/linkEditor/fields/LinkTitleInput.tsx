/*
 * Connects the common title field to a link: it shows the stored title, saves through
 * `useSaveTitle` and learns when the link has been deleted. Callers may replace the placeholder,
 * as the collection's title does.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { TitleInput } from '@/modules/common';
import type { Link } from '@/modules/links/shared/Link';
import { useIsLinkDeleted } from '../useIsLinkDeleted';
import { useSaveTitle } from './useSaveTitle';

export function LinkTitleInput({ link, placeholder }: { link: Link; placeholder?: string }) {
  const { t } = useTranslation();
  // Two of these props call hooks, so no early return may be put above this one.
  return (
    <TitleInput
      inputTitle={link.title}
      placeholder={placeholder ?? t('LinkEditor:placeholderTitle')}
      editButtonText={t('LinkEditor:EditButton')}
      updateCallback={useSaveTitle(link)}
      isObsolete={useIsLinkDeleted(link.id)}
    />
  );
}

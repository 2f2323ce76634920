import { useTranslation } from '@/i18n/useTranslation';
import type { LinkMember } from '../Link';
import { requiresUrl } from '../rules/linkRules';
import { RowHead } from './RowHead';
import { RowUrl } from './RowUrl';

/** The content of an archived link's row: title and URL, without controls. */
export function ArchivedItem({ item, onOpen }: { item: LinkMember; onOpen: () => void }) {
  const { t } = useTranslation();
  return (
    <>
      <RowHead title={item.title} placeholder={t('LinksList:placeholderTitle')} onPress={() => onOpen()} />
      {requiresUrl(item) && <RowUrl url={item.url} />}
    </>
  );
}

/*
 * Draws a link's title, which opens it, and its address if the link requires one. It passes on no
 * switch, badge or unsafe mark, unlike `LinkItem`.
 */
import { useTranslation } from '@/i18n/useTranslation';
import type { LinkMember } from '../shared/Link';
import { requiresUrl } from '../shared/rules/linkRules';
import { RowAddress } from './RowAddress';
import { RowHead } from './RowHead';

/** A link at rest: what it was, and nothing to set. */
export function ArchivedItem({ item, onOpen }: { item: LinkMember; onOpen: () => void }) {
  const { t } = useTranslation();
  return (
    <>
      <RowHead title={item.title} placeholder={t('LinksList:placeholderTitle')} onPress={() => onOpen()} />
      {requiresUrl(item) && <RowAddress url={item.url} />}
    </>
  );
}

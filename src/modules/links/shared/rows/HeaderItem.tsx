import { useTranslation } from '@/i18n/useTranslation';
import { LinkEnableSwitch } from '../buttons/LinkEnableSwitch';
import type { LinkMember } from '../Link';
import { RowHead } from './RowHead';

/** The content of a header's row. A header is a section title between links. */
export function HeaderItem({ item, onOpen }: { item: LinkMember; onOpen: () => void }) {
  const { t } = useTranslation();
  return (
    <RowHead
      isCentred
      numberOfLines={1}
      title={item.title}
      placeholder={t('LinksList:placeholderHeader')}
      onPress={() => onOpen()}
      control={<LinkEnableSwitch link={item} />}
    />
  );
}

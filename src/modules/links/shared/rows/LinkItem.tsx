import { useTranslation } from '../../../../i18n/useTranslation';
import { FontSize } from '../../../../theme/Fonts';
import type { LinkConfig } from '../constants';
import { useLinkType } from '../kinds/useLinkType';
import type { LinkMember } from '../Link';
import { hasUnsafeUrl, requiresUrl } from '../linkRules';
import { LinkMessageComponent } from '../messages/LinkMessageComponent';
import { MessageHelpers } from '../messages/linkMessages';
import { StateMessage } from '../messages/StateMessage';
import { ConfigButtons } from '../tabs/ConfigButtons';
import { LinkEnableSwitch } from './LinkEnableSwitch';
import { RowAddress } from './RowAddress';
import { RowHead } from './RowHead';

type Props = {
  item: LinkMember;
  /** Opens the editor, on one of its tabs if that is named. */
  onOpen: (initialConfig?: LinkConfig) => void;
};

export function LinkItem({ item, onOpen }: Props) {
  const { t } = useTranslation();
  const { id, url, title, modifiers } = item;
  const type = useLinkType(url, item.type, modifiers);
  const message = MessageHelpers.selectMessage(item);
  return (
    <>
      <RowHead
        title={title}
        placeholder={t('LinksList:placeholderTitle')}
        onPress={() => onOpen()}
        control={<LinkEnableSwitch link={item} />}
      />
      {requiresUrl(item) && <RowAddress url={url} isUnsafe={hasUnsafeUrl(item)} />}
      <LinkMessageComponent
        message={message}
        linkId={id}
        textSize={FontSize.ExtraSmall}
        testID={`${item.type}-${id}`}
      />
      <StateMessage type="list" size="small" modifiers={modifiers} />
      <ConfigButtons config={{ ...item, type }} link={item} onPress={onOpen} />
    </>
  );
}

import type { StyleProp, ViewStyle } from 'react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { DeleteButton } from '@/modules/common';
import type { ThemedColor } from '@/theme/ColorTokens';
import { useDeleteLink } from '../changes/useDeleteLink';
import { LinkType } from '../constants';
import { trackRemoval } from '../events/trackRemoval';
import { useTrackLinkEvent } from '../events/useTrackLinkEvent';
import type { LinkMember } from '../Link';
import { isGroup } from '../rules/linkRules';

type Props = {
  link: LinkMember;
  style?: StyleProp<ViewStyle>;
  color?: ThemedColor;
  shouldUseSmallIcon?: boolean;
  onShowConfirmActionSheet?: () => void;
  onClose?: () => void;
  onCancel?: () => void;
  /** Runs before the link is deleted. */
  onDelete?: () => void;
};

/** Deletes a link for good, and a collection with its links, after asking. */
export function DeleteLinkButton({ link, shouldUseSmallIcon, onShowConfirmActionSheet, onDelete, ...others }: Props) {
  const { t } = useTranslation();
  const { trackInteraction } = useTrackLinkEvent('DeleteLinkButton', link.id, link.type);
  const { deleteLink } = useDeleteLink({ type: link.type });
  const words = wordsFor(link);

  function confirm() {
    trackInteraction('DeleteConfirm');
    trackRemoval('Deleted', link);
    onDelete?.();
    void deleteLink(link.id, isGroup(link));
  }

  return (
    <DeleteButton
      {...others}
      shouldShowSmallIcon={shouldUseSmallIcon}
      accessibilityLabel={[t(words.button), link.title].filter(Boolean).join(': ')}
      deleteText={t(words.button)}
      headerText={t(words.header)}
      disclaimerText={words.disclaimer && t(words.disclaimer)}
      onShowConfirmActionSheet={() => {
        trackInteraction('DeleteIcon');
        onShowConfirmActionSheet?.();
      }}
      onDelete={confirm}
    />
  );
}

type Words = { button: TextKey; header: TextKey; disclaimer?: TextKey };

const plain: Words = { button: 'LinkEditorList:deleteLink', header: 'LinkEditorList:deleteLinkMessage' };
const words: Partial<Record<LinkType, Words>> = {
  [LinkType.Header]: { button: 'LinkEditorList:deleteHeader', header: 'LinkEditorList:deleteHeaderMessage' },
  [LinkType.Group]: {
    button: 'LinkEditorList:deleteGroup',
    header: 'LinkEditorList:deleteGroupMessage',
    disclaimer: 'LinkEditorList:deleteGroupDisclaimer',
  },
};

function wordsFor({ type, status }: LinkMember): Words {
  const ofKind = (type && words[type]) ?? plain;
  return status === LinkStatus.Archived ? { ...ofKind, header: 'LinkEditorList:deleteArchiveLink' } : ofKind;
}

/*
 * Wires the shared `DeleteButton` to the deletion of one link. This component supplies texts that
 * suit the link, tracks the icon press and the confirmation, and starts the deletion once the user
 * has confirmed. `style`, `color`, `onClose` and `onCancel` are passed through unchanged.
 */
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
import { isCollection } from '../rules/linkRules';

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

/** Permanently deletes a link, or a collection with its members, after a confirmation. */
export function DeleteLinkButton({ link, shouldUseSmallIcon, onShowConfirmActionSheet, onDelete, ...rest }: Props) {
  const { t } = useTranslation();
  const { trackInteraction } = useTrackLinkEvent('DeleteLinkButton', link.id, link.type);
  const { deleteLink } = useDeleteLink({ type: link.type });
  const texts = getTexts(link);

  // Tracking is set up and `onDelete` called before the request starts, so `onDelete` runs whether
  // or not the deletion succeeds.
  function confirm() {
    trackInteraction('DeleteConfirm');
    const trackDeleted = trackRemoval('Deleted', link);
    onDelete?.();
    void deleteLink(link.id, isCollection(link)).then(trackDeleted);
  }

  return (
    <DeleteButton
      {...rest}
      shouldShowSmallIcon={shouldUseSmallIcon}
      aria-label={[t(texts.button), link.title].filter(Boolean).join(': ')}
      deleteText={t(texts.button)}
      headerText={t(texts.header)}
      disclaimerText={texts.disclaimer && t(texts.disclaimer)}
      onShowConfirmActionSheet={() => {
        trackInteraction('DeleteIcon');
        onShowConfirmActionSheet?.();
      }}
      onDelete={confirm}
    />
  );
}

type Texts = { button: TextKey; header: TextKey; disclaimer?: TextKey };

const defaultTexts: Texts = { button: 'LinkEditorList:deleteLink', header: 'LinkEditorList:deleteLinkMessage' };
const textsByType: Partial<Record<LinkType, Texts>> = {
  [LinkType.Header]: { button: 'LinkEditorList:deleteHeader', header: 'LinkEditorList:deleteHeaderMessage' },
  [LinkType.Group]: {
    button: 'LinkEditorList:deleteGroup',
    header: 'LinkEditorList:deleteGroupMessage',
    disclaimer: 'LinkEditorList:deleteGroupDisclaimer',
  },
};

/**
 * Picks the texts by type first, then lets the archived status replace the header alone. An
 * archived Group thus keeps `deleteGroup` on its button and its disclaimer, but asks with
 * `deleteArchiveLink`. The spread makes a copy, so the shared table entry isn't changed.
 */
function getTexts({ type, status }: LinkMember): Texts {
  // A link without a type and a type without an entry in the table both end at `defaultTexts`.
  const texts = (type && textsByType[type]) ?? defaultTexts;
  return status === LinkStatus.Archived ? { ...texts, header: 'LinkEditorList:deleteArchiveLink' } : texts;
}

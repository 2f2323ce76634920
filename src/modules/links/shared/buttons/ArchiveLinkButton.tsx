/*
 * Shows a trash icon that opens an action sheet; the press itself changes nothing about the link.
 * The sheet's rows come from `ArchiveLinkChoices`, which gets the link, the sheet's `close`
 * function and the callbacks for the three outcomes, and does the archiving, removing or deleting.
 * What stays here is the tracking of the icon press and the opening and cancelling of the sheet.
 */
import { type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, useActionSheet } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';
import { useTrackLinkEvent } from '../events/useTrackLinkEvent';
import type { LinkMember } from '../Link';
import { ArchiveLinkChoices, type ArchiveCallbacks } from './ArchiveLinkChoices';

type Props = ArchiveCallbacks & {
  link: LinkMember;
  style?: StyleProp<ViewStyle>;
  color?: ThemedColor;
  shouldUseSmallIcon?: boolean;
  onShowConfirmActionSheet?: () => void;
  onClose?: () => void;
};

/** Opens the action sheet for archiving or deleting a link. */
export function ArchiveLinkButton({
  link,
  style,
  color = ThemedColors.textSecondary,
  shouldUseSmallIcon = false,
  onShowConfirmActionSheet,
  onClose,
  ...callbacks
}: Props) {
  const { t } = useTranslation();
  const { trackInteraction } = useTrackLinkEvent('ArchiveLinkButton', link.id, link.type);
  const { showActionSheet } = useActionSheet({
    headerText: t('LinkEditorList:archiveLinkMessage'),
    onClose,
    // Cancelling just closes the sheet; none of the archive callbacks runs.
    onCancel: (close) => close(),
    children: (close) => <ArchiveLinkChoices link={link} close={close} {...callbacks} />,
  });
  return (
    <Pressable
      role="button"
      aria-label={[t('LinkEditorList:archive'), link.title].filter(Boolean).join(': ')}
      onPress={() => {
        trackInteraction('ArchiveIcon');
        // Runs before the sheet is shown, so the caller can prepare for it.
        onShowConfirmActionSheet?.();
        showActionSheet();
      }}
      style={style}
    >
      <Icon name="trash" size={shouldUseSmallIcon ? 20 : 24} color={color} />
    </Pressable>
  );
}

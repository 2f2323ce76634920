/*
 * Gives the common ungroup button its texts, tracking and request for one collection. Opening the
 * confirmation and confirming it are tracked as separate interactions. The remaining props, such
 * as `onCancel`, pass through unchanged.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { UngroupButton } from '@/modules/common';
import { useDeleteLink } from '@/modules/links/shared/changes/useDeleteLink';
import { useTrackLinkEvent } from '@/modules/links/shared/events/useTrackLinkEvent';
import type { LinkMember } from '@/modules/links/shared/Link';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';

type Props = {
  link: Pick<LinkMember, 'id' | 'type'>;
  style?: StyleProp<ViewStyle>;
  color?: ThemedColor;
  onShowConfirmActionSheet?: () => void;
  onClose?: () => void;
  onCancel?: () => void;
  /** Runs before the collection is ungrouped. */
  onUngroup?: () => void;
};

/** Deletes a collection but keeps its links, after a confirmation. */
export function UngroupLinkButton({
  link: { id, type },
  color = ThemedColors.textSecondary,
  onShowConfirmActionSheet,
  onUngroup,
  ...rest
}: Props) {
  const { t } = useTranslation();
  const { trackInteraction } = useTrackLinkEvent('UngroupLinkButton', id, type);
  const { deleteLink } = useDeleteLink({ type });
  return (
    <UngroupButton
      {...rest}
      color={color}
      ungroupText={t('LinkEditorList:ungroupLink')}
      headerText={t('LinkEditorList:ungroupLinkMessage')}
      disclaimerText={t('LinkEditorList:ungroupLinkDisclaimer')}
      onShowConfirmActionSheet={() => {
        trackInteraction('UngroupIcon');
        onShowConfirmActionSheet?.();
      }}
      onUngroup={() => {
        trackInteraction('UngroupConfirm');
        // Runs without knowing the outcome, as the deletion starts afterwards and isn't awaited.
        onUngroup?.();
        // `false` keeps the collection's links. The delete confirmation passes `true` for a
        // collection, and its links then end up archived.
        void deleteLink(id, false);
      }}
    />
  );
}

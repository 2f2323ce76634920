/*
 * Draws a button that asks for confirmation in an action sheet and then sets the link's status to
 * active. A press tells the parent first and opens the sheet second, and only the confirm entry
 * starts the update.
 */
import { type StyleProp, type ViewStyle } from 'react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, useConfirmActionSheet } from '@/modules/common';
import { useUpdateLink } from '@/modules/links/shared/changes/useUpdateLink';
import type { LinkMember } from '@/modules/links/shared/Link';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';

type Props = {
  link: Pick<LinkMember, 'id'>;
  style?: StyleProp<ViewStyle>;
  color?: ThemedColor;
  /**
   * Runs on the press, before the user has confirmed anything.
   */
  onShowConfirmActionSheet?: () => void;
  onClose?: () => void;
  onCancel?: () => void;
  /** Runs before the link is restored. */
  onRestore?: () => void;
};

/** Restores an archived link to the page, after a confirmation. */
export function RestoreArchivedLinkButton({
  link,
  style,
  color = ThemedColors.iconLinkEditorDefault,
  onShowConfirmActionSheet,
  onClose,
  onCancel,
  onRestore,
}: Props) {
  const { t } = useTranslation();
  const { updateLink } = useUpdateLink();

  // `restore` can be passed before its declaration because function declarations are hoisted.
  const { showActionSheet } = useConfirmActionSheet(
    { headerText: t('LinkEditorList:archiveRestoreLink'), onClose, onCancel },
    { text: t('LinkEditorList:restore'), icon: 'restore', color: ThemedColors.textHyperlink, onConfirm: restore },
  );

  function restore() {
    // The parent may close the editor here, while the update is still to be sent. Its result isn't
    // awaited, so `onRestore` doesn't mean that the link has been restored.
    onRestore?.();
    void updateLink(link.id, { status: LinkStatus.Active });
  }

  return (
    <Pressable
      role="button"
      aria-label={t('LinkEditorList:restore')}
      {...hitSlopProps(10)}
      onPress={() => {
        onShowConfirmActionSheet?.();
        showActionSheet();
      }}
      style={style}
    >
      <Icon name="restore" color={color} />
    </Pressable>
  );
}

/*
 * Shows a restore icon that opens an action sheet with one row; pressing that row sets the link's
 * status to Active. Only the link's id is needed, so callers can pass a partial link. An icon
 * press runs `onShowConfirmActionSheet` and opens the sheet, after which either `restore` or the
 * cancel handler takes over; both close the sheet through the `close` function they are given.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { LinkStatus } from '../../../../api/generated/enumerations';
import { useTranslation } from '../../../../i18n/useTranslation';
import { reach } from '../../../../platform/reach';
import { ThemedColors, type ThemedColor } from '../../../../theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';
import { ActionSheetButton, useActionSheet } from '../../../common/components';
import { Haptics } from '../../../common/components/Haptics';
import { Icon } from '../../../common/icons/Icon';
import { useUpdateLink } from '../changes/useUpdateLink';
import type { LinkMember } from '../Link';

type Props = {
  link: Pick<LinkMember, 'id'>;
  style?: StyleProp<ViewStyle>;
  color?: ThemedColor;
  onShowConfirmActionSheet?: () => void;
  onClose?: () => void;
  onCancel?: () => void;
  /** Runs before the link is restored. */
  onRestore?: () => void;
};

/** Puts an archived link back onto the page, after asking. */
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
  const styles = useThemedStyleSheet(themedStyles);
  const { updateLink } = useUpdateLink();

  // Closes the sheet before calling `onRestore` and sending the update, so the sheet doesn't wait
  // for the network. The update's result is not used here: `onRestore` tells of the start and not
  // of success.
  function restore(close: () => void) {
    Haptics.light();
    close();
    onRestore?.();
    void updateLink(link.id, { status: LinkStatus.Active });
  }

  const { showActionSheet } = useActionSheet({
    headerText: t('LinkEditorList:archiveRestoreLink'),
    onClose,
    // Closes first, so `onCancel` runs after the closing has been requested.
    onCancel: (close) => {
      close();
      onCancel?.();
    },
    children: (close) => (
      <ActionSheetButton
        buttonText={t('LinkEditorList:restore')}
        buttonTextStyles={styles.restore}
        icon={<Icon name="restore" color={ThemedColors.iconLinkEditorActive} />}
        onPress={() => restore(close)}
      />
    ),
  });

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('LinkEditorList:restore')}
      {...reach(10)}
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

const themedStyles = ThemedStyleSheet.create({ restore: { color: ThemedColors.textHyperlink } });

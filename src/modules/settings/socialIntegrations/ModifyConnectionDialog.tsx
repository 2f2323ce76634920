/*
 * A dialog that changes or deletes one connection through `useConnectionChanges`. While either
 * request runs, a loader covers the content and going back does nothing. The typed name belongs to
 * the caller, so it outlives the dialog.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Dialog, FloatingInput, LoadingCorvaView, ModalDialog, useWaiting } from '@/modules/common';
import { Spacing } from '@/theme/Sizes';
import { useConnectionChanges, type Connection } from './useConnectionChanges';

type Props = {
  connection: Connection;
  newName: string;
  onChangeName: (name: string) => void;
  onClose: () => void;
};

/** Renames or deletes a connection. It stays open if that fails. */
export function ModifyConnectionDialog({ connection, newName, onChangeName, onClose }: Props) {
  const { t } = useTranslation();
  const { updateName, deleteConnection } = useConnectionChanges(connection);
  // `updateName` reports a failure by a falsy result. `onClose` is then skipped, and the dialog
  // stays with the typed name for another try. Deletion works the same way.
  const renaming = useWaiting(async () => (await updateName(newName)) && onClose());
  const deletion = useWaiting(async () => (await deleteConnection()) && onClose());
  // One flag for both, so that neither can be started from here while the other runs.
  const isBusy = renaming.isWaiting || deletion.isWaiting;

  // Nothing is deleted yet: only the destructive button of the question runs `deletion`. Cancel
  // has no handler, and leads back to this dialog.
  function askToDelete() {
    Keyboard.dismiss();
    // Also the text of the destructive button, so that the button itself names what it removes.
    const title = t('SocialIntegration:infoCard.deleteAlertTitle', { integrationName: connection.displayName });
    Dialog.show({
      title,
      message: t('SocialIntegration:infoCard.deleteAlertDescription'),
      buttons: [
        { text: t('SocialIntegration:infoCard.cancelButton'), style: 'cancel' },
        { text: title, style: 'destructive', onPress: deletion.run },
      ],
    });
  }

  return (
    <ModalDialog
      title={t('SocialIntegration:infoCard.modifyDialogTitle', { authType: connection.platform })}
      onBack={() => !isBusy && onClose()}
    >
      {/* Hidden rather than removed: the box keeps its size, and the field its keyboard. */}
      <View collapsable={false} aria-hidden={isBusy} style={[styles.content, isBusy && styles.hidden]}>
        <FloatingInput
          autoFocus
          placeholder={t('SocialIntegration:infoCard.placeholderDisplayName')}
          value={newName}
          onChange={onChangeName}
        />
        <Button fullWidth title={t('SocialIntegration:infoCard.updateButtonTitle')} onPress={renaming.run} />
        <Button
          fullWidth
          type="error"
          title={t('SocialIntegration:infoCard.deleteButtonTitle')}
          onPress={askToDelete}
        />
        <Button fullWidth type="transparent" title={t('SocialIntegration:infoCard.cancelButton')} onPress={onClose} />
      </View>
      {isBusy && (
        <View role="progressbar" aria-label={t('Global:loading')} style={styles.loader}>
          <LoadingCorvaView />
        </View>
      )}
    </ModalDialog>
  );
}

/**
 * `opacity` alone would leave the hidden buttons open to presses, hence `pointerEvents`. The
 * loader is laid over the content and takes no space, so the box doesn't grow.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.SMD, marginTop: Spacing.MD },
  hidden: { opacity: 0, pointerEvents: 'none' },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

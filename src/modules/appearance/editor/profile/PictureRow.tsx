/*
 * Shows the profile picture beside the buttons that change it, each of which opens an action
 * sheet. The add sheet hands back the address of a new picture and the delete sheet a
 * confirmation, and either leads to a write of `profilePictureUrl`. The picture shown is read from
 * the store, so it changes when the store does.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import {
  ActivityIndicator,
  Button,
  ProfilePicture,
  Toast,
  useDeleteActionSheet,
  usePictureActionSheet,
} from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontSize } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { appearanceEvents } from '../../shared/appearanceEvents';
import { useAppearance } from '../../shared/useAppearance';
import { useAppearanceStore } from '../../shared/useAppearanceStore';

const SIZE = 94;

/** The profile picture, with the buttons that replace and remove it. */
export function PictureRow() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const pictureUrl = useAppearanceStore(({ state }) => state.profilePictureUrl);
  const { update, updateMulti, loading } = useAppearance();

  const { showActionSheet: showAddSheet, isBusy } = usePictureActionSheet({
    purpose: 'profilePicture',
    headerText: t('Profile:profileStage.addImage.heading'),
    subject: 'profilePicture',
    // Having a new picture isn't enough: its address must also be saved to the page before the
    // change is tracked. `choice` goes along with the update.
    async onSuccess(url, choice) {
      if (await updateMulti({ profilePictureUrl: url }, choice))
        appearanceEvents.trackProfileHeaderChanged('Avatar', 'Image Upload');
    },
  });

  // Removing a picture writes an empty address, through the same field that a new picture uses.
  async function remove() {
    // Without a successful save there is no success message, and the picture stays.
    if (!(await update('profilePictureUrl', ''))) return;
    Toast.show({ type: 'success', title: t('ConfigPanel:THUMBNAIL.deleteThumbnail.success'), timeToDismiss: 3000 });
  }

  const { showActionSheet: showRemoveSheet } = useDeleteActionSheet({
    headerText: t('Profile:profileStage.deleteImage.heading'),
    deleteText: t('Profile:profileStage.deleteImage.message'),
    // `void` drops the promise, so the sheet doesn't wait for the removal.
    onDelete: () => void remove(),
  });

  // The indicator replaces the picture both while the add sheet is busy and while an update is
  // being saved. The buttons stay in place meanwhile.
  return (
    <View style={styles.row}>
      {isBusy || loading ? (
        <View style={styles.busyPicture}>
          <ActivityIndicator />
        </View>
      ) : (
        <ProfilePicture uri={pictureUrl} size={SIZE} fontSize={FontSize.ExtraLarge} />
      )}
      <View style={styles.buttons}>
        <Button fullWidth title={t('Profile:profileStage.addImage.title')} onPress={showAddSheet} />
        {pictureUrl !== '' && (
          <Button
            fullWidth
            type="outline"
            title={t('Profile:profileStage.deleteImage.title')}
            onPress={showRemoveSheet}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The busy circle is 94 + 2 = 96 wide and high, so the row doesn't shift when it takes the
 * picture's place. Its radius of 94 is more than half of that, which makes it round.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.L, paddingHorizontal: Spacing.MD },
  busyPicture: {
    alignItems: 'center',
    justifyContent: 'center',
    // As large as the picture with its border.
    width: SIZE + 2,
    height: SIZE + 2,
    borderRadius: SIZE,
    backgroundColor: ThemedColors.formFieldsDefault,
  },
  buttons: { flex: 1, gap: Spacing.SM },
});

/*
 * Shows a warning, names the user whose data will go, and enables the delete button only while the
 * typed text equals the translated sentence. A press hands the user's `uuid` to `deleteUser` under
 * a loading overlay. Users who aren't the account owner get a refusal instead of the form.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { getProfileUriFromUser } from '@/core/user/User';
import { useUserStore } from '@/core/user/UserStore';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import {
  Alert,
  Anchor,
  Button,
  FloatingInput,
  NotFound,
  ScreenFrame,
  useCloseScreen,
  withLoadingOverlay,
} from '@/modules/common';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useDeleteUser } from './useDeleteUser';

/** Deletes the user with all their accounts, once they have typed a sentence that says so. */
export default function DeleteAccount() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const user = useUserStore((state) => state.user);
  const username = user?.username ?? '';
  // Compared as typed, without trimming or ignoring case: 'Delete my account ' with a space at the
  // end leaves the button disabled. As the sentence is translated, it has to be typed in the
  // language of the app.
  const [confirmation, setConfirmation] = useState('');
  // Logs out by itself once the deletion has succeeded, so this screen navigates nowhere
  // afterwards. After a failure it stays open with the text still in the field.
  const { deleteUser } = useDeleteUser();
  const close = useCloseScreen();

  // A link leads here too.
  if (user && !user.isAccountOwner) {
    // Returns after all the hooks have run, so their order stays the same if the user changes
    // while the screen is open. A user who hasn't loaded isn't refused, because only a known user
    // can be told apart from the owner.
    return <NotFound title={t('Settings:deleteAccountScreen.ownerOnly')} containerStyle={styles.refusal} />;
  }
  return (
    <ScreenFrame style={styles.screen} contentContainerStyle={styles.content}>
      <Alert type="error" message={t('Settings:deleteAccountScreen.warning')} />
      <Text style={styles.text}>
        <RichText
          text="Settings:deleteAccountScreen.description"
          values={{ username }}
          components={{
            0: <Text />,
            // The user's own name is that of their primary account, whichever is selected.
            1: <Anchor onPress={() => Linking.openURL(getProfileUriFromUser({ username }))} style={styles.text} />,
          }}
        />
      </Text>
      <View style={styles.confirmation}>
        <Text style={styles.text}>{t('Settings:deleteAccountScreen.confirmationText')}</Text>
        <FloatingInput
          label={t('Settings:deleteAccountScreen.confirmation')}
          value={confirmation}
          onChange={setConfirmation}
        />
      </View>
      <View style={styles.buttons}>
        <Button
          fullWidth
          type="error"
          title={t('Settings:deleteAccountScreen.deleteAccountButton')}
          disabled={confirmation !== t('Settings:deleteAccountScreen.confirmDelete')}
          onPress={() => void withLoadingOverlay(() => deleteUser(user?.uuid ?? ''))}
        />
        <Button fullWidth type="outline" title={t('Settings:deleteAccountScreen.cancelButton')} onPress={close} />
      </View>
    </ScreenFrame>
  );
}

/**
 * `refusal` brings its own padding and background, since that branch is rendered without the
 * `ScreenFrame`.
 */
const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  refusal: { padding: Spacing.L, backgroundColor: ThemedColors.container },
  content: { gap: Spacing.MD, padding: Spacing.MD },
  text: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  confirmation: { gap: Spacing.SM },
  buttons: { gap: Spacing.SMD, marginTop: Spacing.SM },
});

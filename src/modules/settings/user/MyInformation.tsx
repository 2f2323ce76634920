/*
 * Shows the user's name and e-mail address in two fields that save on their own. The name is only
 * checked for being blank before it goes to `updateUser`, while the address is first put to the
 * service for validation. Both end in the same mutation, and the stored values come back through
 * the user store.
 */
import { useApolloClient } from '@apollo/client/react';
import { Text, View } from 'react-native';
import { useUserStore } from '@/core/user/UserStore';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { Anchor, FloatingInput, ScreenFrame, useTextField } from '@/modules/common';
import { prepareChange } from '@/services/graphql/queue';
import { quietIf, quietness } from '@/services/graphql/saveChange';
import { watchAccount } from '@/services/graphql/watchAccount';
import { Linking } from '@/services/Linking';
import { ServerValidations } from '@/services/user/ServerValidations';
import { userQueue } from '@/services/user/userQueue';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { formatSignupMethod } from './formatSignupMethod';
import { useUpdateUser } from './useUpdateUser';

/** The user's own name and e-mail address. */
export default function MyInformation() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const user = useUserStore((state) => state.user);
  // Compared with true, so the address stays locked while the user or the flag is missing. The
  // note below the field then explains the sign-up method instead of warning about a change.
  const canChangeEmail = user?.canChangeEmail === true;
  const updateUser = useUpdateUser();
  const client = useApolloClient();

  const name = useTextField({
    saved: user?.realName,
    // Trims for the comparison only: '  ' is rejected, and a name with other characters is passed
    // on as it is.
    validate: (text) => (text.trim() === '' ? t('MyInformationScreen:emptyNameError') : undefined),
    save: (text) => updateUser({ name: text }),
    hasOwnQueue: true,
  });
  // Doesn't set `hasOwnQueue` as the name does, since a save here is two steps, the check and the
  // update, and the next save has to wait for both.
  const email = useTextField({
    saved: user?.email,
    isTrimmed: true,
    // In turn, because a check that takes longer must not bring an earlier address back.
    async save(text) {
      // Both are taken before the first `await`, so they describe the moment the save began. Taken
      // after the check, they would miss an account switch that happened during it.
      const isAccountLeft = watchAccount();
      const isQuiet = quietness();
      const { result, message, isUnanswered } = await prepareChange(() => ServerValidations.email(text));
      // Comes before anything is marked or sent, so a late answer has no effect once the account
      // has been left.
      if (isAccountLeft()) return false;
      // The address may be changed on the web before it is sent again.
      if (isUnanswered) {
        // Without an answer nothing is known about the address, so it isn't sent. The user is
        // marked for reading again, and false ends the save as not done.
        userQueue.markStale(client, userQueue.refetch);
        return false;
      }
      // Only 'fail' stops here, with the message under `text` for the field to show. Other results
      // go on to the update, which the service can still refuse.
      return result === 'fail' ? { messages: { text: message } } : quietIf(isQuiet, () => updateUser({ email: text }));
    },
  });

  return (
    <ScreenFrame style={styles.screen} contentContainerStyle={styles.content}>
      <FloatingInput
        {...name.field}
        label={t('MyInformationScreen:name')}
        autoCapitalize="words"
        autoComplete="name"
        textContentType="name"
      />
      <View style={styles.email}>
        <FloatingInput
          {...email.field}
          label={t('MyInformationScreen:email')}
          isEditable={canChangeEmail}
          autoCapitalize="none"
          autoComplete="email"
          keyboardType="email-address"
          textContentType="emailAddress"
        />
        {canChangeEmail ? (
          <Text style={styles.note}>{t('MyInformationScreen:changeEmailWarning')}</Text>
        ) : (
          <Text style={styles.note}>
            <RichText
              text="MyInformationScreen:cantUpdateEmail"
              values={{ formattedSignupMethod: formatSignupMethod(user?.signupMethod) }}
              components={{ 0: <Text />, 1: <Anchor onPress={openHelp} style={styles.link} /> }}
            />
          </Text>
        )}
      </View>
    </ScreenFrame>
  );

  // Hoisted as a function declaration, so the JSX can use it although it stands after the return.
  function openHelp() {
    Linking.openURL(t('MyInformationScreen:learnMoreLink'));
  }
}

const themedStyles = ThemedStyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemedColors.container },
  content: { gap: Spacing.MD, padding: Spacing.MD },
  email: { gap: Spacing.SM },
  note: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
  link: { color: ThemedColors.textHyperlink },
});

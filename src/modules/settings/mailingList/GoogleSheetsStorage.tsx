/*
 * Connects a mailing list to a Google spreadsheet in two steps: signing in, then entering the
 * sheet. Which step shows depends on the integration's access token, so signing in or out switches
 * the view as soon as the record changes. The sheet field saves a key taken from the entered text
 * and has `useSheetCheck` find out whether the sheet can be reached. Its error display combines
 * invalid input with the outcome of that check.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Anchor, Button, FloatingInput, useTextField, useWaiting } from '@/modules/common';
import { urlKeyboardType } from '@/platform/urlKeyboardType';
import { Spacing } from '@/theme/Sizes';
import { contextOf, type Integration } from './integrationRecord';
import { extractSpreadsheetKey } from './signUpUrls';
import { useGoogleAccess } from './useGoogleAccess';
import { useIntegrationChanges } from './useIntegrationChanges';
import { useSheetCheck } from './useSheetCheck';

type Props = { integration: Integration };

/** The service writes to the sheet by itself, so the user first lets it into their Google account. */
export function GoogleSheetsStorage({ integration }: Props) {
  const { t } = useTranslation();
  const { authorise, signOut } = useGoogleAccess(integration);
  const { isWaiting, run } = useWaiting(authorise);
  // Empty text stands for "not signed in". Until there is a token, the sheet field isn't mounted,
  // so neither its check nor its saving can start.
  if (contextOf(integration).accessToken === '') {
    return (
      <Button
        fullWidth
        title={t('MailingListScreen:storage.googleAuthorize')}
        isLoading={isWaiting}
        onPress={run}
        testID="google-sheets-button"
      />
    );
  }
  return (
    <View style={styles.signedIn}>
      <SpreadsheetField integration={integration} />
      <Anchor standalone onPress={() => void signOut()}>
        {t('MailingListScreen:storage.googleSignOut')}
      </Anchor>
    </View>
  );
}

function SpreadsheetField({ integration }: Props) {
  const { t } = useTranslation();
  const { saveStorage, isStorageLeft } = useIntegrationChanges();
  const { isUnreachable, isChecking, check } = useSheetCheck(integration.id);
  const { storageKey } = contextOf(integration);
  const invalidMessage = t('MailingListScreen:storage.error.googleSheets');
  const { field } = useTextField({
    saved: storageKey,
    // The field shows the stored key, which need not look like something that
    // `extractSpreadsheetKey` recognises. It is therefore accepted as it is; any other text must
    // yield a key.
    validate: (text) => (text === storageKey || extractSpreadsheetKey(text) ? undefined : invalidMessage),
    async save(text, isRepeated) {
      // The stored key can be entered again.
      const storage = { storageKey: extractSpreadsheetKey(text) || text, webhookUrl: '' };
      // Clears `webhookUrl` along with setting the key, so that the record doesn't keep an address
      // from another kind of storage.
      const saved = await saveStorage(integration, 'GOOGLE_SHEETS', storage);
      // The check after the failed save was about the former sheet.
      if (isRepeated && saved.data) check();
      return saved;
    },
    // Tells the field when the user has moved to another storage, so that a save still waiting for
    // this one can be given up.
    isObsolete: () => isStorageLeft(integration, 'GOOGLE_SHEETS'),
    hasOwnQueue: true,
  });

  // Replaces the field's own blur handler, which therefore has to be called here or `useTextField`
  // would no longer learn that the field was left. The check comes second, after the field has had
  // its chance to start saving.
  function leave() {
    field.onBlur();
    check();
  }

  const isLoading = field.isLoading || isChecking;
  // `onBlur` and the other overrides must come after the spread, or the field's own values would
  // win. An unreachable sheet isn't marked during saving or checking, because that finding may be
  // out of date by then. Without a message from the field, the general one about the sheet is
  // shown.
  return (
    <FloatingInput
      {...field}
      onBlur={leave}
      isInvalid={field.isInvalid || (isUnreachable && !isLoading)}
      invalidMessage={field.invalidMessage ?? invalidMessage}
      isLoading={isLoading}
      label={t('MailingListScreen:storage.googlePlaceholder')}
      autoCapitalize="none"
      keyboardType={urlKeyboardType}
    />
  );
}

const styles = StyleSheet.create({
  // Room for the touch target of the link, which would otherwise be cut off.
  signedIn: { paddingBottom: Spacing.SMD },
});

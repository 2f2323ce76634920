/*
 * Switches the terms link on or off and edits its label and URL. The toggle and the two fields
 * save separately, each as a change to one setting, so switching the link off leaves the label and
 * URL in the record. The fields sit in a collapsible part that is open while the toggle is on.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Collapsible, FloatingInput, RowWithToggle, useChoice, useTextField } from '@/modules/common';
import { urlKeyboardType } from '@/platform/urlKeyboardType';
import { Spacing } from '@/theme/Sizes';
import { contextOf, type Integration } from './integrationRecord';
import { isTermsUrl } from './signUpUrls';
import { useIntegrationChanges } from './useIntegrationChanges';

/** A link to the creator's own terms, shown next to the sign-up field. */
export function MailingListTermsAndConditions({ integration }: { integration: Integration }) {
  const { t } = useTranslation();
  const { save } = useIntegrationChanges();
  const activation = useChoice({
    saved: contextOf(integration).termsActive,
    save: (termsActive) => save(integration, { context: { termsActive } }),
    hasOwnQueue: true,
  });
  return (
    <View>
      <RowWithToggle
        text={t('MailingListScreen:termsAndConditions.title')}
        checked={activation.value}
        onPress={activation.choose}
      />
      <Collapsible isOpen={activation.value}>
        <TermsFields integration={integration} />
      </Collapsible>
    </View>
  );
}

/**
 * Empty text counts as valid, so that a creator can clear the link again.
 */
const isValid = (url: string) => url === '' || isTermsUrl(url);

function TermsFields({ integration }: { integration: Integration }) {
  const { t } = useTranslation();
  const invalidMessage = t('MailingListScreen:termsAndConditions.invalidUrl');
  const { save } = useIntegrationChanges();
  const stored = contextOf(integration);
  const label = useTextField({
    saved: stored.termsLabel,
    save: (termsLabel) => save(integration, { context: { termsLabel } }),
    hasOwnQueue: true,
  });
  // The message is created before this hook, because validate returns it for a wrong URL and
  // undefined for a right one.
  const url = useTextField({
    saved: stored.termsUrl,
    save: (termsUrl) => save(integration, { context: { termsUrl } }),
    validate: (text) => (isValid(text) ? undefined : invalidMessage),
    validateOnChange: 'onceTouched',
    isTrimmed: true,
    hasOwnQueue: true,
  });
  // A stored "my terms" is marked as invalid while the field still shows it, even if the field
  // itself reports nothing. The message then falls back to the same text. Once the value differs
  // from the stored one, only the field's own validation counts.
  return (
    <View style={styles.fields}>
      <FloatingInput {...label.field} label={t('MailingListScreen:termsAndConditions.labelPlaceholder')} />
      <FloatingInput
        {...url.field}
        // What other apps have stored may be invalid too.
        isInvalid={url.field.isInvalid || (url.field.value === stored.termsUrl && !isValid(stored.termsUrl))}
        invalidMessage={url.field.invalidMessage ?? invalidMessage}
        label={t('MailingListScreen:termsAndConditions.urlPlaceholder')}
        autoCapitalize="none"
        keyboardType={urlKeyboardType}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacing.SMD, paddingTop: Spacing.SMD } });

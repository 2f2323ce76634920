/*
 * Asks for the key of a Mailchimp account and, once that yields lists, lets the user pick one. The
 * saved key is what `useMailchimpLists` reads with, so the lists follow the stored record and not
 * the text being typed. Key and list are saved separately through the same `saveStorage`.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, ListPicker, SectionFrame, useChoice, useTextField } from '@/modules/common';
import { contextOf, type Integration } from './integrationRecord';
import { useIntegrationChanges } from './useIntegrationChanges';
import { useMailchimpLists } from './useMailchimpLists';

/** The key of a Mailchimp account, then one of its lists. */
export function MailchimpStorage({ integration }: { integration: Integration }) {
  const { t } = useTranslation();
  const { saveStorage, isStorageLeft } = useIntegrationChanges();
  const { accessToken, storageKey } = contextOf(integration);
  const { lists, isLoading, hasFailed, retry } = useMailchimpLists(integration.id, accessToken);
  const { field } = useTextField({
    saved: accessToken,
    // Sends the key without a list, since the picker saves that on its own. `webhookUrl` is
    // emptied in both cases.
    save: (text) => saveStorage(integration, 'MAILCHIMP', { accessToken: text, webhookUrl: '' }),
    isTrimmed: true,
    // A waiting save of the key loses its point once the user has chosen another storage.
    isObsolete: () => isStorageLeft(integration, 'MAILCHIMP'),
    hasOwnQueue: true,
  });
  const list = useChoice({
    saved: storageKey,
    save: (id) => saveStorage(integration, 'MAILCHIMP', { storageKey: id, webhookUrl: '' }),
    hasOwnQueue: true,
  });

  // `lists` has three cases. Undefined means not read, so there is neither an error nor a picker.
  // An empty array marks the key as invalid, and one or more lists open the picker. A failed read
  // is kept apart and offers a retry, because it says nothing about the key.
  return (
    <>
      <FloatingInput
        {...field}
        isLoading={field.isLoading || isLoading}
        isInvalid={field.isInvalid || lists?.length === 0}
        invalidMessage={field.invalidMessage ?? t('MailingListScreen:storage.error.mailChimp')}
        label={t('MailingListScreen:storage.mailChimpPlaceholder')}
        autoCapitalize="none"
        secureTextEntry
      />
      {hasFailed && <SectionFrame isInline hasFailed onRetry={retry} />}
      {lists && lists.length > 0 && (
        <ListPicker
          title={t('MailingListScreen:storage.listPickerTitle')}
          options={lists.map(({ id, name }) => ({ value: id, label: name ?? '' }))}
          defaultValue={list.value}
          onChange={list.choose}
        />
      )}
    </>
  );
}

/*
 * Takes a Zapier webhook URL and saves it only after the webhook has answered. The text is first
 * compared with the configured host, then called by checkWebhook, and only then handed to
 * saveStorage. An error on the way is returned to the field with the message about an invalid URL.
 */
import type { ErrorLike } from '@apollo/client';
import { toErrorLike } from '@apollo/client/errors';
import { Failure } from '@/core/errors/Failure';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { Environment } from '@/core/settings/Environment';
import { useTranslation } from '@/i18n/useTranslation';
import { FloatingInput, useTextField, withReason } from '@/modules/common';
import { urlKeyboardType } from '@/platform/urlKeyboardType';
import { prepareChange } from '@/services/graphql/queue';
import { HttpClient } from '@/services/http/HttpClient';
import { contextOf, type Integration } from './integrationRecord';
import { isWebhookOf } from './signUpUrls';
import { useIntegrationChanges } from './useIntegrationChanges';

const TIMEOUT_MS = 15_000;

export function ZapierStorage({ integration }: { integration: Integration }) {
  const { t } = useTranslation();
  const { saveStorage, isStorageLeft } = useIntegrationChanges();
  const invalidMessage = t('MailingListScreen:storage.error.zapier');

  // Without a queue of its own: a second URL waits until the first has been checked.
  const { field } = useTextField({
    saved: contextOf(integration).webhookUrl,
    // Runs before any request, so a URL on another host is never called.
    validate: (text) => (isWebhookOf(Environment.ZAPIER_WEBHOOK_HOST, text) ? undefined : invalidMessage),
    isTrimmed: true,
    isObsolete: () => isStorageLeft(integration, 'ZAPIER'),
    async save(webhookUrl) {
      // The check comes before the save, so a URL that fails it never reaches the record.
      const error = await prepareChange(() => checkWebhook(webhookUrl));
      if (error) return withReason({ error }, invalidMessage);
      return saveStorage(integration, 'ZAPIER', { webhookUrl, accessToken: '' });
    },
  });
  return (
    <FloatingInput
      {...field}
      label={t('MailingListScreen:storage.zapierPlaceholder')}
      autoCapitalize="none"
      keyboardType={urlKeyboardType}
    />
  );
}

/** Resolves to what is wrong, if anything. */
async function checkWebhook(url: string): Promise<ErrorLike | undefined> {
  try {
    const { status } = await HttpClient.request({ url, hasSecretUrl: true, timeout: TIMEOUT_MS });
    // Any status but 200 counts as a refusal, even 201. The throw lands in the catch below, so a
    // wrong status and a failed request both end as a returned error, not as a rejection.
    if (status !== 200) throw new Failure('refused', `A webhook answered with status ${status}`);
    return undefined;
  } catch (error) {
    CrashReporting.captureError(error);
    return toErrorLike(error);
  }
}

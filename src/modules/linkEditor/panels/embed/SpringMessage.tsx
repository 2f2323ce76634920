/*
 * Shows the input for the store's message, bound to the form's `message` field, only while the
 * store is embedded. The message stays in the tab's record while the input is hidden.
 */
import { LinkEmbedOptions } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { MultilineInput } from '@/modules/common';
import { PanelSection } from '../parts/PanelSection';
import type { EmbedFormState } from './useEmbedForm';

export function SpringMessage({ form }: { form: EmbedFormState }) {
  const { t } = useTranslation();
  if (form.values.embedOption !== LinkEmbedOptions.EmbedEverything) return null;
  return (
    <PanelSection title={t('ConfigPanel:SPRING.message.title')}>
      <MultilineInput label={t('ConfigPanel:SPRING.message.placeholder')} {...form.text('message')} />
    </PanelSection>
  );
}

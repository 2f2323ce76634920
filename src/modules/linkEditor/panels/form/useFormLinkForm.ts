import type { ApolloCache } from '@apollo/client';
import { useForm } from '@/modules/common';
import { readLink } from '@/modules/links/shared/cache/linkCache';
import { useSetLinkContext } from '@/modules/links/shared/changes/useSetLinkContext';
import { LinkConfig } from '@/modules/links/shared/constants';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { useIsLinkDeleted } from '../../useIsLinkDeleted';
import { validateFormSchema } from '../parts/validateFormSchema';
import { formLinkSchema, isInvalidTermsUrl } from './formLinkSchema';
import { DEFAULT_FIELDS, getValuesFromContext, type FormLinkValues } from './formLinkValues';

export type FormLinkForm = ReturnType<typeof useFormLinkForm>;

/** The form over the open link's settings. Every save sends all of them. */
export function useFormLinkForm() {
  const { link } = useLinkEditorContext();
  const { setLinkContext } = useSetLinkContext();
  const saved = getValuesFromContext(link.context?.__typename === 'FormLinkContext' ? link.context : undefined);

  async function save(values: FormLinkValues, changes: Partial<FormLinkValues>) {
    // An invalid URL passes only while the terms are off and its field is hidden. The stored one takes its place.
    const stored = isInvalidTermsUrl(values.termsConditionsUrl) ? { termsConditionsUrl: saved.termsConditionsUrl } : {};
    // What was changed on the web stays when something else is changed here.
    const rebuildContext = (cache: ApolloCache) => {
      const latest = readLink(cache, link.id)?.context;
      return latest?.__typename === 'FormLinkContext'
        ? { ...getValuesFromContext(latest), ...changes, ...stored }
        : undefined;
    };
    const context = { ...values, ...stored };
    const result = await setLinkContext({ id: link.id, config: LinkConfig.form, context, rebuildContext });
    return result.data ? { stored } : result;
  }

  return useForm<FormLinkValues>({
    recordId: link.id,
    saved,
    isNew: saved.fields === DEFAULT_FIELDS,
    validate: validateFormSchema(formLinkSchema),
    autosave: 'form',
    hasOwnQueue: true,
    isObsolete: useIsLinkDeleted(link.id),
    save,
  });
}

/** The props of a field for an address. Keyboards add a blank after a suggestion, which would fail its rule unseen. */
export const trimmedText = (form: FormLinkForm, name: 'emailRecipient' | 'termsConditionsUrl') => ({
  ...form.text(name),
  onChange: (text: string) => form.set(name, text.trim()),
});

/*
 * Renders one group of fields and saves it as a unit. Changes reach `saveUpdate` in two ways: the
 * form passes on its changed values once they are valid, while slow inputs such as uploads use
 * `onUpdate`. The latter goes around the form and builds on the value stored by then, so it also
 * works after the form has closed.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { ErrorWrapper, useForm } from '@/modules/common';
import { linkCacheId } from '@/modules/links/shared/cache/linkCache';
import { SettingsElementInput } from '@/modules/links/shared/linkApps/constants';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { useIsLinkDeleted } from '../../useIsLinkDeleted';
import { PanelSection } from '../parts/PanelSection';
import type { LinkAppFormData } from './buildForms';
import { describeFileLimit } from './files/fileRules';
import { findFileOrListMessage, validateFields } from './formRules';
import { LinkAppFormInput } from './LinkAppFormInput';
import type { useSaveLinkApp } from './useSaveLinkApp';

type Props = { formData: LinkAppFormData } & Pick<ReturnType<typeof useSaveLinkApp>, 'saveUpdate'>;

/** Saves whenever a field is left or a choice is made, provided that all its fields are valid. */
export function LinkAppForm({ formData, saveUpdate }: Props) {
  const { t } = useTranslation();
  const { link } = useLinkEditorContext();
  // Buttons hold no value, so they are neither validated nor given a section.
  const fields = formData.fields.filter(({ inputType }) => inputType !== SettingsElementInput.button);
  const form = useForm({
    saved: formData.initialValues,
    validate: (values) => validateFields(fields, values),
    validateOnChange: 'onceTouched',
    // Passes on only what changed. Sending all values could put old ones over those saved
    // elsewhere in the meantime.
    save: (_, changes) => saveUpdate(() => changes),
    autosave: 'form',
    hasOwnQueue: true,
    savesApart: true,
    isObsolete: useIsLinkDeleted(link.id),
  });

  return fields.map((element, index) => {
    const description =
      element.inputType === SettingsElementInput.file ? describeFileLimit(element, t) : element.description;
    // Other inputs show what is unsaved themselves.
    const unsaved = element.inputType === SettingsElementInput.array ? form.message(element.id) : undefined;
    // A list that couldn't be saved says so first. Otherwise the current values decide whether a
    // file or list has a message.
    const message = unsaved ?? findFileOrListMessage(element, form.values);
    return (
      <PanelSection key={index} title={element.title} description={description}>
        <ErrorWrapper isIndented={false} isInvalid={message !== undefined} invalidMessage={message}>
          <LinkAppFormInput
            form={form}
            element={element}
            subject={`${linkCacheId(link.id)}/${element.id}`}
            onUpdate={(update) => void saveUpdate((stored) => ({ [element.id]: update(stored[element.id]) }))}
          />
        </ErrorWrapper>
      </PanelSection>
    );
  });
}

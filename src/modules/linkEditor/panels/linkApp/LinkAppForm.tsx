import { useTranslation } from '@/i18n/useTranslation';
import { ErrorWrapper, useForm, type SaveResult } from '@/modules/common';
import { SettingsElementInput } from '@/modules/links/shared/linkApps/constants';
import type { LinkAppData } from '@/modules/links/shared/linkApps/LinkAppSettings';
import { useLinkEditorContext } from '../../LinkEditorProvider';
import { useIsLinkDeleted } from '../../useIsLinkDeleted';
import { PanelSection } from '../parts/PanelSection';
import type { LinkAppFormData } from './buildForms';
import { describeFileLimit } from './files/fileRules';
import { findFileOrListMessage, validateFields } from './formRules';
import { LinkAppFormInput } from './LinkAppFormInput';

type Props = { formData: LinkAppFormData; onChange: (changes: LinkAppData) => Promise<SaveResult<LinkAppData>> };

/** Saves whenever a field is left or a choice is made, provided that all its fields are valid. */
export function LinkAppForm({ formData, onChange }: Props) {
  const { t } = useTranslation();
  const { link } = useLinkEditorContext();
  const fields = formData.fields.filter(({ inputType }) => inputType !== SettingsElementInput.button);
  const form = useForm({
    saved: formData.initialValues,
    validate: (values) => validateFields(fields, values),
    validateOnChange: 'onceTouched',
    save: (_, changes) => onChange(changes),
    autosave: 'form',
    hasOwnQueue: true,
    isObsolete: useIsLinkDeleted(link.id),
  });

  return fields.map((element, index) => {
    const description =
      element.inputType === SettingsElementInput.file ? describeFileLimit(element, t) : element.description;
    const message = findFileOrListMessage(element, form.values);
    return (
      <PanelSection key={index} title={element.title} description={description}>
        <ErrorWrapper isIndented={false} isInvalid={message !== undefined} invalidMessage={message}>
          <LinkAppFormInput form={form} element={element} />
        </ErrorWrapper>
      </PanelSection>
    );
  });
}

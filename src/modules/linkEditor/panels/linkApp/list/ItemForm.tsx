/*
 * Edits one list item in a form of its own and hands the result to the parent when that form is
 * submitted. The form starts from the fields' defaults overlaid with the item's values, and the
 * `FormInput` that is passed in draws each field. Saving goes through `submit` and `onSave` before
 * the sheet closes, while removal bypasses the form. Running uploads are counted, and the save
 * button is disabled until the count is back at zero.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheetScrollView, Button, ModalHeader, useForm } from '@/modules/common';
import { getExtensionLinkDefaultValues } from '@/modules/links/shared/linkApps/elements';
import type { LinkAppData, LinkAppSettingsElement } from '@/modules/links/shared/linkApps/LinkAppSettings';
import { Spacing } from '@/theme/Sizes';
import { PanelSection } from '../../parts/PanelSection';
import { validateFields } from '../formRules';
import type { InputProps } from '../InputProps';

type Props = Pick<InputProps, 'FormInput'> & {
  title: string;
  fields: readonly LinkAppSettingsElement[];
  /** Undefined for a new item. */
  item: LinkAppData | undefined;
  onSave: (item: LinkAppData) => void;
  onRemove?: () => void;
  onClose: () => void;
};

/** The fields of one list item. Nothing is stored before "Save". */
export function ItemForm({ title, fields, item, FormInput, onSave, onRemove, onClose }: Props) {
  const { t } = useTranslation();
  // The item is spread last, so its own values win: a default of `x` and a stored `y` give `y`. A
  // key that the item lacks keeps its default.
  const form = useForm<LinkAppData>({
    saved: { ...getExtensionLinkDefaultValues(fields), ...item },
    isNew: true,
    // File and list fields have no rules here, so a required file that is missing gives no
    // message.
    validate: (values) => validateFields(fields, values),
    validateOnChange: 'onceTouched',
    // `onSave` reports nothing back, so the save counts as done once it returns. `??` replaces
    // only a missing `isActive`; an item that was switched off stays off.
    save: async (values) => {
      onSave({ ...values, isActive: values.isActive ?? true });
      return true;
    },
  });

  // An item that is saved during an upload would be stored without that file.
  const [uploadCount, setUploadCount] = useState(0);

  // A count and not a flag, since uploads of two fields can overlap: it goes from 0 to 2 and
  // reaches 0 only after both have ended. `finally` lowers it after a failure too, or else the
  // save button would stay disabled.
  function countUpload(upload: Promise<void>) {
    setUploadCount((count) => count + 1);
    void upload.finally(() => setUploadCount((count) => count - 1));
  }

  // If the submit doesn't succeed, the sheet stays open with what was entered.
  async function save() {
    if (await form.submit()) onClose();
  }

  // Doesn't submit the form, so unsaved edits are dropped together with the item.
  function remove() {
    onRemove?.();
    onClose();
  }

  return (
    <>
      <ModalHeader title={title || undefined} closeButtonType="close" isDragHandleVisible={false} onPress={onClose} />
      <BottomSheetScrollView contentContainerStyle={styles.content}>
        {fields.map((element, index) => (
          <PanelSection key={index} title={element.title}>
            <FormInput form={form} element={element} onUploadStart={countUpload} />
          </PanelSection>
        ))}
        <View style={styles.buttons}>
          <Button
            fullWidth
            title={t('ConfigPanel:EXTENSION.fields.array.saveItemButtonText')}
            disabled={uploadCount > 0}
            onPress={() => void save()}
          />
          {onRemove && (
            <Button
              fullWidth
              type="outline"
              title={t('ConfigPanel:EXTENSION.fields.array.removeItemButtonText')}
              onPress={remove}
            />
          )}
        </View>
      </BottomSheetScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.L, paddingHorizontal: Spacing.MD, paddingVertical: Spacing.L },
  buttons: { gap: Spacing.SM },
});

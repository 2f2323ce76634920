import { Keyboard } from 'react-native';
import { useLatest } from '@/core/useLatest';
import { useTranslation } from '@/i18n/useTranslation';
import { useConfirmActionSheet } from '@/modules/common';
import { takeTurn, type Choice } from '@/services/media/choices';
import { ThemedColors } from '@/theme/ColorTokens';
import type { InputProps } from '../InputProps';
import { calculateUploadLimits, isImageType, readFiles } from './fileRules';
import { DocumentFileSelector, ImageFileSelector } from './fileSelectors';

export function FileFormInput({ element, controller, subject, onUploadStart = () => {} }: InputProps) {
  const { t } = useTranslation();
  const { multiple, accept, validation } = element;
  const files = readFiles(controller.value, element);
  // An upload can end much later, or while the user is asked about deleting another file.
  const latest = useLatest(controller);
  const { confirm: confirmDeletion } = useConfirmActionSheet(
    { headerText: t('LinkApps:formFields.file.deleteConfirmation.header') },
    {
      icon: 'trash',
      color: ThemedColors.textError,
      text: t('LinkApps:formFields.file.deleteConfirmation.btnText'),
    },
  );

  function changeFiles(change: (stored: string[]) => string[], choice?: Choice) {
    // A list keeps every file that is added, but a single one gives way to the last choice.
    if (!multiple && subject && !takeTurn(subject, choice)) return;
    latest.current.onUpdate((value) => {
      const changed = change(readFiles(value, element));
      return multiple ? changed : (changed.at(-1) ?? '');
    });
  }

  async function deleteFile(url: string) {
    // In an item's sheet, which hides behind the question, a field would keep its focus unseen.
    Keyboard.dismiss();
    if (await confirmDeletion()) changeFiles((stored) => stored.filter((other) => other !== url));
  }

  const props = {
    files,
    subject,
    shouldShowUpload: files.length < (multiple ? calculateUploadLimits(element) : 1),
    onAddUrl: (url: string, choice: Choice) =>
      changeFiles((stored) => [...stored.filter((other) => other !== url), url], choice),
    onUploadStart,
    onDeletePress: (url: string) => void deleteFile(url),
  };
  if (isImageType(accept)) return <ImageFileSelector {...props} />;
  return <DocumentFileSelector {...props} accept={accept} maxSize={validation?.maxSize} />;
}

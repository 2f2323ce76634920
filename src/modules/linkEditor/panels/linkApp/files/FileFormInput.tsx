import { Keyboard } from 'react-native';
import { useLatest } from '@/core/useLatest';
import { useTranslation } from '@/i18n/useTranslation';
import { useConfirmActionSheet } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import type { InputProps } from '../InputProps';
import { calculateUploadLimits, isImageType, readFiles } from './fileRules';
import { DocumentFileSelector, ImageFileSelector } from './fileSelectors';

export function FileFormInput({ element, controller, onUploadStart = () => {} }: InputProps) {
  const { t } = useTranslation();
  const { multiple, accept, validation } = element;
  const files = readFiles(controller.value, element);
  // An upload can end while the user is asked about deleting another file.
  const latestFiles = useLatest(files);
  const { confirm: confirmDeletion } = useConfirmActionSheet(
    { headerText: t('LinkApps:formFields.file.deleteConfirmation.header') },
    {
      icon: 'trash',
      color: ThemedColors.textError,
      text: t('LinkApps:formFields.file.deleteConfirmation.btnText'),
    },
  );

  async function deleteFile(url: string) {
    // In an item's sheet, which hides behind the question, a field would keep its focus unseen.
    Keyboard.dismiss();
    if (!(await confirmDeletion())) return;
    const others = latestFiles.current.filter((other) => other !== url);
    controller.onCommit(multiple ? others : (others[0] ?? ''));
  }

  const props = {
    files,
    shouldShowUpload: files.length < (multiple ? calculateUploadLimits(element) : 1),
    onAddUrl: (url: string) => controller.onCommit(multiple ? [...files, url] : url),
    onUploadStart,
    onDeletePress: (url: string) => void deleteFile(url),
  };
  if (isImageType(accept)) return <ImageFileSelector {...props} />;
  return <DocumentFileSelector {...props} accept={accept} maxSize={validation?.maxSize} />;
}

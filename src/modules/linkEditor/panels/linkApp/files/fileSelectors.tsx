/*
 * Joins two kinds of file selection to the same list. Each component runs one selection hook,
 * shows its loading state as the list's upload row and has finished URLs sent to `onAddUrl`. A
 * press on the upload row starts the selection and hands its promise to `onUploadStart`, by which
 * an item's sheet knows that it has to wait.
 */
import type { Choice } from '@/services/media/choices';
import { useDocumentSelection } from '@/services/media/useDocumentSelection';
import { useImageSelection } from '@/services/media/useImageSelection';
import { FilesList, type FilesListProps } from './FilesList';

type Props = Pick<FilesListProps, 'files' | 'shouldShowUpload' | 'onDeletePress'> & {
  subject: string | undefined;
  /**
   * The choice goes along with the URL so that a single-file field can turn down a URL whose turn
   * has passed.
   */
  onAddUrl: (url: string, choice: Choice) => void;
  onUploadStart: (upload: Promise<void>) => void;
};

/**
 * Chosen when each accepted type starts with `image/`, which an empty list also fulfils; a missing
 * list leads to the document selector.
 */
export function ImageFileSelector({ subject, onAddUrl, onUploadStart, ...listProps }: Props) {
  const { isImageSelectionLoading, handleImageSelection } = useImageSelection({ subject, onSuccess: onAddUrl });
  return (
    <FilesList
      {...listProps}
      type="image"
      isUploadLoading={isImageSelectionLoading}
      onUploadPress={() => onUploadStart(handleImageSelection())}
    />
  );
}

export function DocumentFileSelector({
  accept,
  maxSize,
  subject,
  onAddUrl,
  onUploadStart,
  ...listProps
}: Props & { accept?: readonly string[]; maxSize?: number }) {
  const { isDocumentSelectionLoading, handleDocumentSelection } = useDocumentSelection({
    selector: 'linkAppSelector',
    // MIME types on iOS too: the picker converts them itself.
    options: { accepts: accept, maxSize },
    subject,
    onSuccess: onAddUrl,
  });
  return (
    <FilesList
      {...listProps}
      type="document"
      isUploadLoading={isDocumentSelectionLoading}
      onUploadPress={() => onUploadStart(handleDocumentSelection())}
    />
  );
}

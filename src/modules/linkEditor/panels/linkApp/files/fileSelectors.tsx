import { useDocumentSelection } from '@/services/media/useDocumentSelection';
import { useImageSelection } from '@/services/media/useImageSelection';
import { FilesList, type FilesListProps } from './FilesList';

type Props = Pick<FilesListProps, 'files' | 'shouldShowUpload' | 'onDeletePress'> & {
  onAddUrl: (url: string) => void;
  onUploadStart: (upload: Promise<void>) => void;
};

export function ImageFileSelector({ onAddUrl, onUploadStart, ...listProps }: Props) {
  const { isImageSelectionLoading, handleImageSelection } = useImageSelection({ onSuccess: onAddUrl });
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
  onAddUrl,
  onUploadStart,
  ...listProps
}: Props & { accept?: readonly string[]; maxSize?: number }) {
  const { isDocumentSelectionLoading, handleDocumentSelection } = useDocumentSelection({
    selector: 'linkAppSelector',
    // MIME types on iOS too: the picker converts them itself.
    options: { accepts: accept, maxSize },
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

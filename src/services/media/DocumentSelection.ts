import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { pickDocument, type PickedDocument } from '@/platform/documentPicker';
import { checkContentType, MAX_FILE_SIZES } from './fileRules';
import { cancelled, refused, showDocumentError, type DocumentSelectionResult } from './selectionResult';
import { Upload, type OnProgress } from './Upload';

export type DocumentSelectionOptions = {
  /** The content types that the picker offers. */
  accepts?: readonly string[];
  /** Bytes from which on a document is refused. */
  maxSize?: number;
  /** Runs once a document is chosen, before it is checked. */
  onSelectDocument?: () => void;
  onProgress?: OnProgress;
};

export type DocumentSelectionParts = {
  /** Gives nothing when the user cancels. */
  openDocumentPicker: (accepts?: readonly string[]) => Promise<PickedDocument | undefined>;
  uploadDocument: (document: PickedDocument, onProgress?: OnProgress) => Promise<string | undefined>;
};

/** Shows why a document was refused; the result says so too. */
export const DocumentSelectionFactory =
  (parts: DocumentSelectionParts) =>
  async (options: DocumentSelectionOptions = {}): Promise<DocumentSelectionResult> => {
    const maxSize = options.maxSize ?? MAX_FILE_SIZES.document;
    const selection = await select(parts, { ...options, maxSize });
    if (selection.result === 'error') showDocumentError(selection.key, maxSize);
    return selection;
  };

async function select(
  { openDocumentPicker, uploadDocument }: DocumentSelectionParts,
  { accepts, maxSize, onSelectDocument, onProgress }: DocumentSelectionOptions & { maxSize: number },
): Promise<DocumentSelectionResult> {
  try {
    const document = await openDocumentPicker(accepts);
    if (!document) return cancelled;
    onSelectDocument?.();
    // A size of 0 stands for one that the picker doesn't know.
    if ((document.size ?? 0) >= maxSize) return refused('document_too_large');
    if (document.type && !checkContentType(document.type)) return refused('document_not_supported');
    const url = await uploadDocument(document, onProgress);
    return url ? { result: 'success', url } : refused('document_upload_failed');
  } catch (error) {
    CrashReporting.captureError(error);
    return refused('unknown');
  }
}

export const DocumentSelection = {
  singlePdf: DocumentSelectionFactory({
    openDocumentPicker: () => pickDocument(['application/pdf']),
    uploadDocument: Upload.document,
  }),
  linkAppSelector: DocumentSelectionFactory({ openDocumentPicker: pickDocument, uploadDocument: Upload.document }),
};

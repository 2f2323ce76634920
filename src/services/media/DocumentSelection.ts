import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { pickDocument, type PickedDocument } from '@/platform/documentPicker';
import { watchAccount } from '../graphql/watchAccount';
import { checkContentType, MAX_FILE_SIZES } from './fileRules';
import { cancelled, refused, showDocumentError, type DocumentSelectionResult } from './selectionResult';
import { Upload, type OnProgress } from './Upload';

export type DocumentSelectionOptions = {
  /** The content types that the picker offers. */
  accepts?: readonly string[];
  /** In bytes. A document of this size or larger is refused. */
  maxSize?: number;
  /** Called when a document is picked, before it is validated. */
  onSelectDocument?: () => void;
  onProgress?: OnProgress;
  /** Whether a failure needn't be shown any more. By default, once the account has been left. */
  isObsolete?: () => boolean;
};

export type DocumentSelectionDependencies = {
  /** Resolves to undefined when the user cancels. */
  openDocumentPicker: (accepts?: readonly string[]) => Promise<PickedDocument | undefined>;
  uploadDocument: (document: PickedDocument, onProgress?: OnProgress) => Promise<string | undefined>;
};

/** Picks, validates and uploads a document. An error shows a toast and is also returned. */
export const DocumentSelectionFactory =
  (dependencies: DocumentSelectionDependencies) =>
  async ({
    isObsolete = watchAccount(),
    ...options
  }: DocumentSelectionOptions = {}): Promise<DocumentSelectionResult> => {
    const maxSize = options.maxSize ?? MAX_FILE_SIZES.document;
    const selection = await select(dependencies, { ...options, maxSize });
    if (selection.result === 'error' && !isObsolete()) showDocumentError(selection.key, maxSize);
    return selection;
  };

async function select(
  { openDocumentPicker, uploadDocument }: DocumentSelectionDependencies,
  { accepts, maxSize, onSelectDocument, onProgress }: DocumentSelectionOptions & { maxSize: number },
): Promise<DocumentSelectionResult> {
  try {
    const document = await openDocumentPicker(accepts);
    if (!document) return cancelled;
    onSelectDocument?.();
    // The picker may not know the size; the document then passes.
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

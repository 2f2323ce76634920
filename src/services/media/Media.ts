import { DocumentSelection } from './DocumentSelection';
import { ImageSelection } from './ImageSelection';
import { Upload } from './Upload';

/** Picks and uploads pictures and documents. Errors are shown as toasts. */
export const Media = {
  pickImage: ImageSelection.pick,
  captureImage: ImageSelection.capture,
  /** Resolves to the uploaded file's URL, or to undefined on failure. Shows no toast. */
  uploadImage: Upload.image,
  selectPdf: DocumentSelection.singlePdf,
  linkAppSelector: DocumentSelection.linkAppSelector,
};

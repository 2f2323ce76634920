import { DocumentSelection } from './DocumentSelection';
import { ImageSelection } from './ImageSelection';
import { Upload } from './Upload';

/** Brings a picture or a document of the user into the service's storage. The user is told of whatever goes wrong. */
export const Media = {
  pickImage: ImageSelection.pick,
  captureImage: ImageSelection.capture,
  /** Gives the address of the stored copy, or nothing, and shows nothing. */
  uploadImage: Upload.image,
  selectPdf: DocumentSelection.singlePdf,
  linkAppSelector: DocumentSelection.linkAppSelector,
};

import { fireEvent, screen } from '@testing-library/react-native';
import { MAX_FILE_SIZES, supportedImageFormats } from '@/services/media/fileRules';
import { ImageSelectionErrorHandler, ImageSelectionFactory } from '@/services/media/ImageSelection';
import { Media } from '@/services/media/Media';
import { showImageError } from '@/services/media/selectionResult';
import { Upload } from '@/services/media/Upload';
import { installFormRequests } from './formRequests';

/** The request that sends a chosen file, to hold back or refuse. */
export const upload = { operation: 'POST /storage/forms' };

/** Takes the place of the system's picker and the cropper. The picture is uploaded, and its URL ends with the name. */
export async function choosePicture(filename: string) {
  installFormRequests();
  const select = ImageSelectionFactory({
    supportedImageFormats,
    maxImageSize: MAX_FILE_SIZES.image,
    checkPermissions: async () => true,
    openImagePicker: async () => ({ path: 'http://127.0.0.1:4300/ip', mime: 'image/jpeg', filename }),
    uploadImage: Upload.image,
  });
  jest.spyOn(Media, 'pickImage').mockImplementationOnce(ImageSelectionErrorHandler(showImageError)(select));
  await fireEvent.press(await screen.findByText('Choose from Library'));
}

import { ImageManipulator, SaveFormat, type ImageRef } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import { Platform } from 'react-native';
import { fileSize } from './fileSize';
import { withSystemUi } from './systemUi';

export type PickedPicture = { path: string; mime?: string; size?: number; filename?: string };

/** A decoded image, rotated upright. */
export type OpenPicture = ImageRef;

/** The crop rectangle, in fractions of the picture's width and height. */
export type PictureFrame = { x: number; y: number; width: number; height: number };

export type PictureLimits = { width: number; height: number; quality: number };

const mediaTypes = { photo: ['images'], video: ['videos'], any: ['images', 'videos'] } satisfies Record<
  string,
  ImagePicker.MediaType[]
>;

/** What the picker offers. */
export type OfferedMedia = keyof typeof mediaTypes;

/** Resolves to undefined if the user cancels. */
export async function choosePicture(
  source: 'library' | 'camera',
  offered: OfferedMedia,
): Promise<PickedPicture | undefined> {
  const open = source === 'camera' ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync;
  const { assets } = await withSystemUi(() => open({ mediaTypes: mediaTypes[offered] }));
  const [asset] = assets ?? [];
  if (!asset) return undefined;
  return { path: asset.uri, mime: asset.mimeType, size: asset.fileSize, filename: asset.fileName ?? undefined };
}

/** Resolves to undefined if the device can't decode the picture. */
export async function openPicture(path: string): Promise<OpenPicture | undefined> {
  const picture = await ImageManipulator.manipulate(path)
    .renderAsync()
    .catch(() => undefined);
  return picture?.width && picture.height ? picture : undefined;
}

/** Crops the picture to the frame, scales it down to the limits and saves it as a JPEG. */
export async function savePicture(
  picture: OpenPicture,
  frame: PictureFrame,
  limits: PictureLimits,
): Promise<PickedPicture> {
  const [originX, width] = inPixels(frame.x, frame.width, picture.width);
  const [originY, height] = inPixels(frame.y, frame.height, picture.height);
  const part = { originX, originY, width, height };
  const context = ImageManipulator.manipulate(picture);
  // Browsers would turn transparent pixels black.
  if (Platform.OS === 'web') context.extent({ ...part, backgroundColor: '#ffffff' });
  else context.crop(part);
  const scale = Math.min(1, limits.width / width, limits.height / height);
  if (scale < 1) context.resize({ width: wholePixels(width * scale), height: wholePixels(height * scale) });
  const { uri } = await (await context.renderAsync()).saveAsync({ compress: limits.quality, format: SaveFormat.JPEG });
  return { path: uri, mime: 'image/jpeg', size: await fileSize(uri) };
}

/** Rounds to pixels that lie inside the picture: phones reject a crop that overflows by even one. */
function inPixels(from: number, fraction: number, total: number): [origin: number, length: number] {
  const length = Math.min(wholePixels(fraction * total), total);
  return [Math.min(Math.round(from * total), total - length), length];
}

const wholePixels = (length: number): number => Math.max(1, Math.round(length));

import { File, Paths } from 'expo-file-system';
import { Asset } from 'expo-media-library';

/** Needs the "addPhoto" permission, and rejects if the picture wasn't saved. */
export async function addToPhotoLibrary(fileName: string, png: Uint8Array<ArrayBuffer>): Promise<void> {
  // The library only imports files. It keeps a copy, so the system may clear this one at any time.
  const file = new File(Paths.cache, fileName);
  await file.write(png);
  await Asset.create(file.uri);
}

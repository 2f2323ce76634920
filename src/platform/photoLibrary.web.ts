import { simulationOf } from './simulation.web';

/** Safari reads the blob only after the user has confirmed the download. */
const BLOB_LIFETIME = 60_000;

/** Downloads the picture. `?save=failed` in the URL simulates a failure. */
export async function addToPhotoLibrary(fileName: string, png: Uint8Array<ArrayBuffer>): Promise<void> {
  if (simulationOf('save') === 'failed') throw new Error('The storage is full.');
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([png], { type: 'image/png' }));
  link.download = fileName;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), BLOB_LIFETIME);
}

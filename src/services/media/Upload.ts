import { CrashReporting } from '@/core/monitoring/CrashReporting';
import type { PickedDocument } from '@/platform/documentPicker';
import type { PickedPicture } from '@/platform/pictures';
import { buildSettings } from '@/platform/settings';
import { prepareChange } from '../graphql/queue';
import { authorizedFetch } from '../uploads/authorizedFetch';
import { Uploader, type UploadProgress } from '../uploads/Uploader';
import { checkAndPrepareFile } from './fileRules';

export type UploadRequest = {
  name: string;
  uri: string;
  type: string;
  /** "external": a picture on the web that the service fetches itself. */
  source: 'device' | 'external';
};

export type OnProgress = (progress: UploadProgress) => void;

/** Each resolves to the uploaded file's URL, or to undefined on failure. */
export const Upload = {
  image: (
    { path, mime = '', filename, source = 'device' }: PickedPicture & { source?: UploadRequest['source'] },
    onProgress?: OnProgress,
  ) => prepareChange(() => UploadImpl({ name: filename || 'image', uri: path, type: mime, source }, onProgress)),

  document: ({ name, uri, type = 'application/pdf' }: PickedDocument, onProgress?: OnProgress) =>
    prepareChange(() => UploadImpl({ name, uri, type, source: 'device' }, onProgress)),
};

export async function UploadImpl(request: UploadRequest, onProgress?: OnProgress): Promise<string | undefined> {
  const uploader = new Uploader({ clientOptions: { authorisedFetch: authorizedFetch }, onProgress });
  try {
    if (request.source === 'external') {
      return isFetchableUrl(request.uri) ? await uploader.uploadFromUrl(request.uri) : undefined;
    }
    const file = checkAndPrepareFile(request);
    return file && (await uploader.upload(file)).location;
  } catch (error) {
    CrashReporting.captureError(error);
    return undefined;
  }
}

/** The service may only be asked to fetch https URLs, or the local service's own pictures. */
export function isFetchableUrl(url: string): boolean {
  const { LOCAL_SERVICE: local } = buildSettings;
  return url.startsWith('https://') || (local !== undefined && url.startsWith(`${local}/`));
}

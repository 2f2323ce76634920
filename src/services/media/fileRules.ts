import { platform } from '@/platform/device';
import type { FileReference } from '@/platform/fileTypes';

/** In bytes. A file of this size or larger is refused. */
export const MAX_FILE_SIZES = { image: 10_000_000, document: 50_000_000 };

/** The content types that the service accepts, with their file extensions. */
const extensionsByContentType: Readonly<Record<string, readonly string[]>> = {
  'image/jpeg': ['jpeg', 'jpg'],
  'image/png': ['png'],
  'image/gif': ['gif'],
  'image/webp': ['webp'],
  'application/pdf': ['pdf'],
};

export const checkContentType = (type: string): boolean => Object.hasOwn(extensionsByContentType, type);

export const supportedImageFormats = Object.keys(extensionsByContentType).filter((type) => type.startsWith('image/'));

/** Gives the name an extension that fits the content type, unless it has one. */
export function matchExtensionToContentType(name: string, type: string): string {
  const pieces = name.split('.');
  const extension = pieces.length > 1 ? (pieces.pop() ?? '') : '';
  if (extensionsByContentType[type]?.includes(extension)) return name;
  return `${pieces.join('.')}.${type.slice(type.lastIndexOf('/') + 1)}`;
}

/** Uploads on iOS need a plain path, without the file:// scheme. */
export const normalizeUri = (uri: string): string => (platform === 'ios' ? uri.replace(/^file:\/\//, '') : uri);

/** Undefined if the service doesn't accept the file's content type. */
export function checkAndPrepareFile<Request extends FileReference>(request: Request): Request | undefined {
  if (!checkContentType(request.type)) return undefined;
  const name = matchExtensionToContentType(request.name, request.type);
  return { ...request, uri: normalizeUri(request.uri), name };
}

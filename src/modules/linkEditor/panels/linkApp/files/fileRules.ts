import { findText } from '@/i18n/findText';
import type { Lookup } from '@/i18n/translate';
import type { LinkAppSettingsElement } from '@/modules/links/shared/linkApps/LinkAppSettings';

/** How many files an element takes if its definition doesn't say. */
export const FileUploadLimits = { document: 1, image: 10 };

export type FileType = keyof typeof FileUploadLimits;

export const isImageType = (accept: readonly string[] | undefined): boolean =>
  accept?.every((type) => type.startsWith('image/')) ?? false;

export const getFileType = (accept: readonly string[] | undefined): FileType =>
  isImageType(accept) ? 'image' : 'document';

export const calculateUploadLimits = ({ validation, accept }: LinkAppSettingsElement): number =>
  validation?.max ?? FileUploadLimits[getFileType(accept)];

/** The URLs in a stored value. It may have the other form if `multiple` has changed since it was saved. */
export function readFiles(value: unknown, { multiple }: LinkAppSettingsElement): string[] {
  const urls = [value].flat().filter((url): url is string => typeof url === 'string' && url !== '');
  return multiple ? urls : urls.slice(0, 1);
}

/** Spells the limit out where there is a word for it. */
export const parseMaxFileLabel = (label: string, max: number): string =>
  label.replace('(:max)', findText(`LinkApps:formFields.file.number.${max}`) ?? String(max));

export function describeFileLimit(element: LinkAppSettingsElement, t: Lookup['t']): string {
  const max = calculateUploadLimits(element);
  if (element.label) return parseMaxFileLabel(element.label, max);
  return t(`LinkApps:formFields.file.${isImageType(element.accept) ? 'maxImagesAllowed' : 'maxFilesAllowed'}`, { max });
}

/** Storage names a file `<id>_<name>`. */
export function parseFileName(url: string): string {
  const name = url.split('_').slice(1).join('_');
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

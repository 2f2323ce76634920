/*
 * Defines how picking a picture or document can end, and shows the errors as toasts. The key in an
 * error result also selects the translated title and message, so a new key needs both texts.
 */
import { Toast } from '@/core/handles/toast';
import { i18nInstance } from '@/i18n/language';

export type ImageErrorKey =
  | 'invalid_permissions'
  | 'image_too_large'
  | 'image_not_supported'
  | 'image_upload_failed'
  | 'unknown';

export type DocumentErrorKey = 'document_too_large' | 'document_not_supported' | 'document_upload_failed' | 'unknown';

/** A selection never rejects: errors are results too. */
export type SelectionResult<ErrorKey extends string> =
  | { result: 'success'; url: string }
  | { result: 'error'; key: ErrorKey }
  | { result: 'cancelled' };

export type ImageSelectionResult = SelectionResult<ImageErrorKey>;
export type DocumentSelectionResult = SelectionResult<DocumentErrorKey>;

/**
 * `as const` keeps "error" a literal type. As a plain string it wouldn't fit the `SelectionResult`
 * union.
 */
export const refused = <ErrorKey extends string>(key: ErrorKey) => ({ result: 'error', key }) as const;
export const cancelled = { result: 'cancelled' } as const;

const TOAST_DURATION_MS = 3000;

export const showImageError = (key: ImageErrorKey): void =>
  showError(
    i18nInstance.t(`Media:imageSelection.errors.${key}.title`),
    i18nInstance.t(`Media:imageSelection.errors.${key}.message`),
  );

export function showDocumentError(key: DocumentErrorKey, maxSize: number): void {
  const { t } = i18nInstance;
  // Rounds down to one decimal, so the limit shown is never above the real one: 1,290,000 bytes
  // give 12 / 10, shown as 1.2.
  const limit = Math.floor(maxSize / 100_000) / 10; // 500,000 bytes are 0.5 MB
  showError(
    t(`Media:documentSelection.errors.${key}.title`),
    key === 'document_too_large'
      ? t(`Media:documentSelection.errors.${key}.message`, { limit })
      : t(`Media:documentSelection.errors.${key}.message`),
  );
}

const showError = (title: string, message: string): void =>
  Toast.show({ type: 'error', title, message, timeToDismiss: TOAST_DURATION_MS });

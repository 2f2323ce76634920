import { LinkEmbedOptions } from '@/api/generated/enumerations';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { i18nInstance } from '@/i18n/language';
import { SettingsElementInput } from './constants';
import type { LinkAppData, LinkAppSettingsElement } from './LinkAppSettings';

export const getIsValidHttpUrl = (value: unknown): boolean => typeof value === 'string' && /^https?:/.test(value);

const compiledPatterns = new Map<string, RegExp | undefined>();

/** A broken pattern is the definition's fault: it is reported once and doesn't hold the user up. */
function compile(pattern: string): RegExp | undefined {
  if (compiledPatterns.has(pattern)) return compiledPatterns.get(pattern);
  try {
    compiledPatterns.set(pattern, new RegExp(pattern));
  } catch (error) {
    compiledPatterns.set(pattern, undefined);
    CrashReporting.captureError(error);
  }
  return compiledPatterns.get(pattern);
}

/** Only non-empty text can break a pattern. */
export const breaksPattern = (value: unknown, pattern: string | undefined): boolean =>
  !!pattern && !!value && typeof value === 'string' && compile(pattern)?.test(value) === false;

/** The message of the first rule that a value breaks. Lengths are only checked by the form. */
export function validateExtensionInputElement(
  value: unknown,
  validation: LinkAppSettingsElement['validation'],
  inputType: string,
): string | undefined {
  if (inputType === SettingsElementInput.url && value && !getIsValidHttpUrl(value)) {
    return i18nInstance.t('LinkApps:validations.url');
  }
  if (validation?.required && !value) return i18nInstance.t('LinkApps:validations.required');
  if (breaksPattern(value, validation?.pattern)) return i18nInstance.t('LinkApps:validations.pattern');
  return undefined;
}

/** Whether the link can show on the page. One that only links off needs none of its values. */
export const isExtensionLinkDataValid = (values: LinkAppData, elements: readonly LinkAppSettingsElement[]): boolean =>
  values.embedOption === LinkEmbedOptions.LinkOff ||
  elements.every(({ id, validation, inputType }) => !validateExtensionInputElement(values[id], validation, inputType));

import { i18nInstance } from '@/i18n/language';
import { SettingsElementInput } from '@/modules/links/shared/linkApps/constants';
import type { LinkAppData, LinkAppSettingsElement } from '@/modules/links/shared/linkApps/LinkAppSettings';
import { breaksPattern, validateExtensionInputElement } from '@/modules/links/shared/linkApps/validation';

/** Returns a message if the value breaks the rule. */
type FormRule = (value: unknown) => string | undefined;

const isFileOrList = (inputType: string) =>
  inputType === SettingsElementInput.file || inputType === SettingsElementInput.array;

/** An element's rules, in the order in which they are checked. Files and lists have none: they must save when emptied. */
export function createFormRulesForElement({ inputType, validation }: LinkAppSettingsElement): FormRule[] {
  if (isFileOrList(inputType)) return [];
  const { t } = i18nInstance;
  const { minLength, maxLength, pattern } = validation ?? {};
  return [
    (value) =>
      maxLength && lengthOf(value) > maxLength ? t('LinkApps:validations.maxLength', { maxLength }) : undefined,
    (value) =>
      minLength && lengthOf(value) > 0 && lengthOf(value) < minLength
        ? t('LinkApps:validations.minLength', { minLength })
        : undefined,
    (value) => (breaksPattern(value, pattern) ? t('LinkApps:validations.pattern') : undefined),
    (value) => validateExtensionInputElement(value, validation, inputType),
  ];
}

const lengthOf = (value: unknown) => (typeof value === 'string' ? value.length : 0);

/** An element shows its default while the form has no value for it. */
export const valueOf = ({ id, defaultValue }: LinkAppSettingsElement, values: LinkAppData): unknown =>
  values[id] ?? defaultValue;

/** Why a file or a list keeps the link off the page. Unlike a rule's message, it holds back no save. */
export const findFileOrListMessage = (element: LinkAppSettingsElement, values: LinkAppData): string | undefined =>
  isFileOrList(element.inputType)
    ? validateExtensionInputElement(valueOf(element, values), element.validation, element.inputType)
    : undefined;

/** Each field's first message, by element id. */
export const validateFields = (fields: readonly LinkAppSettingsElement[], values: LinkAppData) =>
  Object.fromEntries(
    fields.map((field) => [
      field.id,
      createFormRulesForElement(field)
        .map((rule) => rule(valueOf(field, values)))
        .find(Boolean),
    ]),
  );

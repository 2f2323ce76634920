import { SettingsElementInput } from '@/modules/links/shared/linkApps/constants';
import { getExtensionLinkDefaultValues } from '@/modules/links/shared/linkApps/elements';
import type { LinkAppData, LinkAppSettingsElement } from '@/modules/links/shared/linkApps/LinkAppSettings';

type Fields = readonly LinkAppSettingsElement[];

/** A group of fields that are validated and saved together. */
export type LinkAppFormData = {
  id: 'elements' | 'beforeEmbed' | 'embedForm' | 'afterEmbed';
  fields: Fields;
  initialValues: LinkAppData;
};

export const isEmbedOption = ({ inputType }: LinkAppSettingsElement) => inputType === SettingsElementInput.embedOption;

const isChoice = (field: LinkAppSettingsElement) =>
  isEmbedOption(field) || field.inputType === SettingsElementInput.radio;

export const getExtensionLinkInitialValues = (fields: Fields, values: LinkAppData): LinkAppData =>
  Object.fromEntries(
    fields.map(({ id }) => [id, values[id]]).filter(([, value]) => value !== undefined && value !== null),
  );

/** The embed option gets a form of its own, so that no invalid field keeps the user from linking off. */
export function buildForms(data: LinkAppData, fields: Fields): LinkAppFormData[] {
  // A choice only shows its default: choosing that option is then a change, and is saved.
  const defaults = getExtensionLinkDefaultValues(fields.filter((field) => !isChoice(field)));
  const toForm = (id: LinkAppFormData['id'], own: Fields) => ({
    id,
    fields: own,
    initialValues: { ...getExtensionLinkInitialValues(own, defaults), ...getExtensionLinkInitialValues(own, data) },
  });
  const at = fields.findIndex(isEmbedOption);
  if (at === -1) return [toForm('elements', fields)];
  return [
    toForm('beforeEmbed', fields.slice(0, at)),
    toForm('embedForm', fields.slice(at, at + 1)),
    toForm('afterEmbed', fields.slice(at + 1)),
  ];
}

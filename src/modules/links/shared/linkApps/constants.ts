/*
 * Holds the vocabulary of link app definitions: the input types an element can have, and the keys
 * that tie a link behavior's labels to embed options. The conversion and validation of elements
 * compare against these strings, so they must match the definitions exactly.
 */
import { LinkEmbedOptions } from '@/api/generated/enumerations';

export const SettingsElementInput = {
  button: 'button',
  text: 'text',
  textarea: 'textarea',
  number: 'number',
  radio: 'radio',
  checkbox: 'checkbox',
  select: 'select',
  password: 'password',
  switch: 'switch',
  linkBehavior: 'linkBehavior',
  file: 'file',
  url: 'url',
  integration: 'integration',
  embedOption: 'embedOption',
  array: 'array',
} as const;
/**
 * Shares its name with the object above, so one import gives both the values and the union of
 * their strings.
 */
export type SettingsElementInput = (typeof SettingsElementInput)[keyof typeof SettingsElementInput];

/** A "linkBehavior" element names its choices by these keys. */
export const LinkLabelEmbedOptionMap: ReadonlyMap<unknown, LinkEmbedOptions> = new Map([
  ['embedLabel', LinkEmbedOptions.EmbedEverything],
  ['linkOffLabel', LinkEmbedOptions.LinkOff],
]);

// Further values of the definition format. The app doesn't act on them yet.
export const SettingsIcon = {
  file: 'file',
  settings: 'settings',
  text_and_media: 'text_and_media',
  question: 'question',
} as const;
/**
 * `as const` keeps the literal string as the type, here and below.
 */
export const IntegrationCapability = { MANAGE_EMAIL_SUBSCRIBERS: 'MANAGE_EMAIL_SUBSCRIBERS' } as const;
export const InteractionEvent = { click: 'click' } as const;
export const ActionType = { 'update-link': 'update-link' } as const;

import { isValueOf } from '@/api/enumeration';
import { LinkEmbedOptions } from '@/api/generated/enumerations';
import type { LinkAppData, LinkAppSettingsElement } from './LinkAppSettings';
import { isExtensionLinkDataValid } from './validation';

/** The context fields that follow from a link app's values. `elements` are the converted ones. */
export function toLinkAppContext(data: LinkAppData, elements: readonly LinkAppSettingsElement[]) {
  const { embedOption } = data;
  const isChosen = typeof embedOption === 'string' && isValueOf(LinkEmbedOptions, embedOption);
  return {
    data: JSON.stringify(data),
    isValid: isExtensionLinkDataValid(data, elements),
    embedOption: isChosen ? embedOption : LinkEmbedOptions.EmbedEverything,
  };
}

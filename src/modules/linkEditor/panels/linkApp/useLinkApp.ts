import { useEffect, useEffectEvent } from 'react';
import { LinkEmbedOptions } from '@/api/generated/enumerations';
import { convertElements } from '@/modules/links/shared/linkApps/elements';
import { buildForms, isEmbedOption } from './buildForms';
import { useSaveLinkApp, type LinkAppProps } from './useSaveLinkApp';
import { parseData } from './values';

/** The forms of a link app, filled from the link, and the functions that save their changes. */
export function useLinkApp({ link, settings }: LinkAppProps) {
  const { saveDefaults, ...save } = useSaveLinkApp({ link, settings });
  const onOpen = useEffectEvent(saveDefaults);
  useEffect(() => onOpen(), []);

  const elements = convertElements(settings.elements);
  // A link that only leads to its URL shows none of its content, so there is nothing else to set.
  const shown = link.context.embedOption === LinkEmbedOptions.LinkOff ? elements.filter(isEmbedOption) : elements;
  return { overview: settings.overview, forms: buildForms(parseData(link.context.data), shown), ...save };
}

import { useMemo } from 'react';
import { LinkType } from '../constants';
import type { LinkMember } from '../Link';
import { getAmazonType } from './amazonLinks';

type Modifiers = Pick<NonNullable<LinkMember['modifiers']>, 'amazonAffiliate'> | null | undefined;

/** The type to show and edit a link as. A classic link with affiliate settings gets the type of its store URL. */
export function effectiveLinkType(
  url: string | null | undefined,
  type: LinkType | null,
  modifiers: Modifiers,
): LinkType | null {
  const isAffiliate = type === LinkType.Classic && Boolean(modifiers?.amazonAffiliate);
  return (isAffiliate && getAmazonType(url ?? '')) || type;
}

export const useLinkType = (url: string | null | undefined, type: LinkType | null, modifiers: Modifiers) =>
  useMemo(() => effectiveLinkType(url, type, modifiers), [url, type, modifiers]);

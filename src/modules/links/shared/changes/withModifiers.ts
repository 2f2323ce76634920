/*
 * Merges a modifiers input into a copy of the link, in layers: nulls first, then the stored
 * modifiers, then the changes. Undefined inputs are removed before the merge, so they keep the
 * stored value, while null clears it.
 */
import type { LinkModifiersInput } from '@/api/generated/types';
import type { Link } from '../Link';

type Modifiers = NonNullable<Link['modifiers']>;

export const emptyModifiers: Modifiers = {
  __typename: 'LinkModifiers',
  animation: null,
  forwardingEnd: null,
  forwardingTimezone: null,
  layoutOption: null,
  scheduleEndTimezone: null,
  scheduleEnd: null,
  scheduleStartTimezone: null,
  scheduleStart: null,
  thumbnailUrl: null,
  shortLinkUuid: null,
  amazonAffiliate: null,
};

/** Fills in every field, because Apollo treats a record with a missing or undefined field as a cache miss. */
export function withModifiers(link: Link, { amazonAffiliate, ...changes }: LinkModifiersInput): Link {
  const modifiers: Modifiers = { ...emptyModifiers, ...link.modifiers, ...withoutUndefined(changes) };
  // Handled apart from the spread because the cached record needs a type name. Undefined keeps the
  // stored record and null clears it. An object replaces it whole: `{ type: 'HANDMADE' }` gives a
  // null `style`, even if one was stored.
  if (amazonAffiliate !== undefined) {
    modifiers.amazonAffiliate = amazonAffiliate && {
      __typename: 'AmazonAffiliate',
      type: amazonAffiliate.type ?? null,
      style: amazonAffiliate.style ?? null,
    };
  }
  return { ...link, modifiers };
}

function withoutUndefined<Fields extends object>(fields: Fields): Partial<Fields> {
  const defined: Partial<Fields> = { ...fields };
  for (const name in defined) if (defined[name] === undefined) delete defined[name];
  return defined;
}

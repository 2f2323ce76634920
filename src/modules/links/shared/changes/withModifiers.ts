import type { LinkModifiersInput } from '@/api/generated/types';
import type { Link } from '../Link';

type Modifiers = NonNullable<Link['modifiers']>;

const none: Modifiers = {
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

/** A record that lacks a field can't be shown, so nothing may be left out or undefined. */
export function withModifiers(link: Link, { amazonAffiliate, ...changes }: LinkModifiersInput): Link {
  const modifiers: Modifiers = { ...none, ...link.modifiers, ...withoutUndefined(changes) };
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
  const given: Partial<Fields> = { ...fields };
  for (const name in given) if (given[name] === undefined) delete given[name];
  return given;
}

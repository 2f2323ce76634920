import { createAccountStore } from '@/core/stores';
import type { LinkMember } from '../Link';

type LinkWithUrl = Pick<LinkMember, 'id' | 'url'>;

const LookedUpUrlStore = createAccountStore<Readonly<Record<string, string>>>(() => ({}));

/** With the URL, so that nothing remembered applies to one that was entered on another device. */
const keyOf = ({ id, url }: LinkWithUrl): string => `${id} ${url ?? ''}`;

/**
 * The URL that the link's type and settings belong to. That is the link's own, unless it has been emptied since or a lookup
 * of it got no answer.
 */
export const lookedUpUrlOf = (link: LinkWithUrl): string => LookedUpUrlStore.getState()[keyOf(link)] ?? link.url ?? '';

export const setLookedUpUrl = (link: LinkWithUrl, url = link.url ?? ''): void =>
  LookedUpUrlStore.setState({ [keyOf(link)]: url });

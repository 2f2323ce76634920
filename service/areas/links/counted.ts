import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { linkBookOf } from './books.ts';
import type { Link } from './link.ts';

export type CountedLink = Pick<Link, 'id' | 'title' | 'type' | 'url' | 'active' | 'createdAt' | 'context'>;

/** Every link that visitors may have clicked, archived ones and members of collections included. */
export const countedLinks = (call: Pick<Call, 'account' | 'world'>, account: Account): CountedLink[] =>
  linkBookOf(call, account).all.filter(({ type }) => type !== 'GROUP' && type !== 'HEADER');

/** Archives all inactive links, including members of collections. */
export function archiveInactiveLinks(call: Pick<Call, 'account' | 'world'>, account: Account): void {
  const book = linkBookOf(call, account);
  for (const link of book.all.filter(({ active }) => !active)) book.setStatus(link.id, 'ARCHIVED');
}

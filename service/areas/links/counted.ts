import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { linkBookOf } from './books.ts';
import type { Link } from './link.ts';

export type CountedLink = Pick<Link, 'id' | 'title' | 'type' | 'url' | 'active' | 'createdAt' | 'context' | 'appeal'>;

const isClickable = ({ type }: Link) => type !== 'GROUP' && type !== 'HEADER';

/** Every link that visitors could click, archived ones and members of collections included. */
export const countedLinks = (call: Pick<Call, 'account' | 'world'>, account: Account): CountedLink[] =>
  linkBookOf(call, account).all.filter(isClickable);

/** Also the deleted links, since their clicks still count. */
export const clickedLinks = (call: Pick<Call, 'account' | 'world'>, account: Account): CountedLink[] => [
  ...countedLinks(call, account),
  ...linkBookOf(call, account).deleted.filter(isClickable),
];

/** Archives all inactive links, including members of collections. */
export function archiveInactiveLinks(call: Pick<Call, 'account' | 'world'>, account: Account): void {
  const book = linkBookOf(call, account);
  for (const link of book.all.filter(({ active }) => !active)) book.setStatus(link.id, 'ARCHIVED');
}

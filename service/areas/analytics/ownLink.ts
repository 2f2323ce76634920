import type { Call } from '../../base/call.ts';
import { linkBookOf } from '../links/books.ts';
import type { CountedLink } from '../links/counted.ts';

/** Headers and collections too: they are the account's, though nobody clicks them. */
export const ownLink = (call: Call, id: number, account = call.account): CountedLink =>
  linkBookOf(call, account).find(id);

import type { Call } from '../../base/call.ts';
import { linkBookOf } from '../links/books.ts';
import type { CountedLink } from '../links/counted.ts';

/** Finds any of the account's links, including headers and collections, which get no clicks. */
export const ownLink = (call: Call, id: number, account = call.account): CountedLink =>
  linkBookOf(call, account).find(id);

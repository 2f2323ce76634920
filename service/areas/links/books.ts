import { accountState } from '../../base/state.ts';
import { LinkBook } from './linkBook.ts';
import { seedLinks } from './seeds/seedLinks.ts';

/** `linkBookOf(call)`: the links of the selected account; `linkBookOf(call, account)`: those of another one. */
export const linkBookOf = accountState((account, world) => new LinkBook(seedLinks({ account, world })));

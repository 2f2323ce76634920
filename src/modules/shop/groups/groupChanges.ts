/*
 * Makes changes to groups and their products, showing them in the cache before the service
 * confirms them. A method describes the effects of its change, `sendWith` turns these into a
 * `Send`, and the requests of the kind call that with their mutation; the two halves then go to
 * `save` as one change. Changes with a subject pass through `afterPendingChange` first: creating
 * and deleting share the storefront's order, while moves and removals of products share one per
 * group. Whether a lost change was made is judged by confirmed data.
 */
import type { ApolloCache } from '@apollo/client';
import { selectedAccountUuid } from '@/core/user/selectedAccount';
import { i18nInstance } from '@/i18n/language';
import { isSame, Toast } from '@/modules/common';
import { afterPendingChange } from '@/services/graphql/afterPendingChange';
import type { Change, SavedChange } from '@/services/graphql/saveChange';
import type { GroupKind } from '../shared/GroupKind';
import { storefrontOrder } from '../storefront/shopQueue';
import {
  addToGroup,
  changeGroup,
  listMove,
  moveInGroup,
  readStorefront,
  removeFromGroup,
  removeFromStorefront,
  type GroupChanges,
  type ProductGroup,
} from '../storefront/storefrontCache';
import type { SaveShopChange } from '../storefront/useSaveShopChange';
import type { NewGroup, Send } from './groupRequests';
import { requestsOf } from './requestsOf';

/**
 * The half of a change that is the same for collections and posts. `sendWith` adds the half that
 * depends on the mutation.
 */
type Effect = Pick<Change<unknown, unknown>, 'optimisticUpdate' | 'onSend' | 'onFailed' | 'batch'> & {
  /** What `afterPendingChange` orders the change by, if later moves build on it. */
  subject?: string;
  /** Moves name indexes, so they are dropped if an earlier change of the same subject is refused. */
  dependsOnEarlier?: boolean;
  /** After a lost response: the changed group's id, if the refetched cache shows that the change was made. */
  findChanged: (cache: ApolloCache) => string | undefined;
};

/** The changes of collections, or of posts. None rejects: each reports its own failure. */
export function createGroupChanges(cache: ApolloCache, save: SaveShopChange, kind: GroupKind) {
  const requests = requestsOf[kind];
  const identify = (id: string) => ({ __typename: requests.typename, id });
  const own = (id: string) => ({ accountUuid: selectedAccountUuid(), id });
  const listGroups = () => requests.list(readStorefront(cache, selectedAccountUuid()));
  // Confirmed products unless asked otherwise. The `findChanged` checks need that: an optimistic
  // list would already contain the change and so prove nothing. A group that isn't cached has no
  // products.
  const productsOf = (id: string, options?: { optimistic: boolean }) =>
    (requests.read(cache, id, options)?.storeProducts ?? []).map(({ accountProductId }) => accountProductId);

  /** The service takes some lists whole, and others one entry at a time. */
  const inRequests = (ids: readonly string[]): string[][] =>
    requests.takesSeveral ? [[...ids]] : ids.map((id) => [id]);

  // `subject`, `dependsOnEarlier` and `findChanged` are taken out because they steer this
  // function; the remaining effects go to `save` as they are. The earlier change is passed on as
  // `dependsOn` only for a change that asks for it, so others are ordered after it without
  // depending on its outcome.
  const sendWith =
    ({ subject, dependsOnEarlier, findChanged, ...effect }: Effect): Send =>
    ({ responseFrom, ...request }) => {
      const send = (dependsOn?: Promise<SavedChange<unknown>>) =>
        save({
          ...request,
          ...effect,
          dependsOn: dependsOnEarlier ? dependsOn : undefined,
          recoverResponse(refetched) {
            const id = findChanged(refetched);
            return id === undefined ? undefined : responseFrom(refetched, id);
          },
        });
      return subject ? afterPendingChange(subject, send) : send();
    };

  return {
    /** Resolves to the new group, which then heads the storefront. */
    create(group: NewGroup): Promise<ProductGroup | undefined> {
      const accountUuid = selectedAccountUuid();
      let known: readonly string[] | undefined;
      // A created group has no id to look for, so it is recognized as one that wasn't known at
      // sending and bears the title sent. With `a` and `b` known and `c`, `a`, `b` refetched, `c`
      // is found if its title matches.
      const isNew = ({ id, title }: ProductGroup) => known && !known.includes(id) && title === group.title;
      const send = sendWith({
        subject: storefrontOrder,
        // Taken at sending, so that groups confirmed while this one waited count as known. An
        // uncached storefront leaves `known` undefined and nothing is recognized; an empty list
        // would make any group of the same title look new.
        onSend: () => (known = readStorefront(cache, accountUuid) && listGroups().map(({ id }) => id)),
        findChanged: () => listGroups().find(isNew)?.id,
        onFailed: showFailedCreation,
      });
      return requests.create(send, { accountUuid, ...group });
    },

    edit(id: string, changes: GroupChanges): Promise<SavedChange<unknown>> {
      // Both fields are sent even if one changes, so the other is filled from confirmed data: with
      // "Summer" and false stored, a change of `active` to true sends "Summer" and true.
      const read = () => {
        const { title, active } = requests.read(cache, id) ?? {};
        return { title: title ?? '', active: active ?? false };
      };
      const send = sendWith({
        optimisticUpdate: (target) => changeGroup(target, identify(id), changes),
        // The change was made if laying it over the confirmed fields alters nothing.
        findChanged: () => (isSame({ ...read(), ...changes }, read()) ? id : undefined),
      });
      return requests.edit(send, own(id), () => ({ ...read(), ...changes }));
    },

    /** Whether it has been deleted, or is about to be. */
    isDeleted(id: string): boolean {
      // Read optimistically, so a deletion still under way counts. While the storefront isn't
      // cached, a group's absence proves nothing and the answer is false.
      const storefront = readStorefront(cache, selectedAccountUuid(), { optimistic: true });
      return storefront !== undefined && !requests.list(storefront).some((group) => group.id === id);
    },

    remove(id: string): Promise<boolean> {
      const send = sendWith({
        subject: storefrontOrder,
        optimisticUpdate: (target) => removeFromStorefront(target, selectedAccountUuid(), identify(id)),
        findChanged: () => (listGroups().some((group) => group.id === id) ? undefined : id),
      });
      return isSaved(requests.remove(send, own(id)));
    },

    moveProduct(id: string, { accountProductId, to }: { accountProductId: string; to: number }): Promise<boolean> {
      // The move is made from the list as displayed, pending changes included, but kept as a
      // function. The optimistic update can then apply it to its own target, and `currentMove` to
      // the confirmed list, whose indexes are the ones sent.
      const move = listMove(productsOf(id, { optimistic: true }), accountProductId, to);
      const currentMove = () => move(productsOf(id));
      const send = sendWith({
        subject: `${kind} ${id}`,
        dependsOnEarlier: true,
        optimisticUpdate: (target) => moveInGroup(target, identify(id), move),
        // Done if the product already stands at its target, such as from 2 to 2, or is gone, which
        // leaves nothing to move.
        findChanged() {
          const found = currentMove();
          return !found || found.from === found.to ? id : undefined;
        },
      });
      return isSaved(requests.move(send, { ...own(id), accountProductId }, currentMove));
    },

    /** Resolves once all requests have ended. */
    async removeProducts(id: string, products: readonly string[]): Promise<boolean> {
      // Each call has its own optimistic update and result. Removing `a` and `b` takes one call
      // for a post but two for a collection, where one can fail while the other stands.
      const remove = (removed: string[]) => {
        const send = sendWith({
          subject: `${kind} ${id}`,
          optimisticUpdate: (target) => removeFromGroup(target, identify(id), removed),
          findChanged: () => (removed.some((product) => productsOf(id).includes(product)) ? undefined : id),
        });
        return isSaved(requests.removeProducts(send, own(id), removed));
      };
      return areAllSaved(inRequests(products).map(remove));
    },

    /** Adds products to one or more groups. Resolves once all requests have ended. */
    async addProducts(ids: readonly string[], products: readonly string[], batch?: object): Promise<boolean> {
      const contains = (id: string) => products.every((product) => productsOf(id).includes(product));
      const add = (groups: string[]) => {
        const send = sendWith({
          batch,
          optimisticUpdate: (target) => groups.forEach((id) => addToGroup(target, identify(id), products)),
          // Counts as made only if every group holds every product. One id is enough to report: a
          // collection's request has just one group, and a post's rebuilds its response from its
          // own ids.
          findChanged: () => (groups.every(contains) ? (groups[0] ?? '') : undefined),
        });
        return isSaved(requests.addProducts(send, { accountUuid: selectedAccountUuid(), ids: groups }, [...products]));
      };
      return areAllSaved(inRequests(ids).map(add));
    },
  };
}

const isSaved = (change: Promise<SavedChange<unknown>>): Promise<boolean> => change.then(({ data }) => Boolean(data));

/**
 * True for an empty list: removing no products from a collection sends nothing and succeeds,
 * whereas a post still gets one request with an empty list.
 */
const areAllSaved = async (changes: Promise<boolean>[]): Promise<boolean> =>
  (await Promise.all(changes)).every(Boolean);

const showFailedCreation = (): void =>
  Toast.show({ type: 'error', message: i18nInstance.t('Shop:catalog.somethingWentWrong') });

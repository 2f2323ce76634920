import type { ApolloCache, TypedDocumentNode } from '@apollo/client';
import type { UgcContentInput } from '@/api/generated/types';
import type { SavedChange } from '@/services/graphql/saveChange';
import type { ProductGroup, Storefront } from '../storefront/storefrontCache';

export type NewGroup = {
  title: string;
  active: boolean;
  accountProductIds: string[];
  /** Only a post has media. */
  ugcContent: UgcContentInput[];
};

type Request<Data, Variables> = {
  /** For the log. */
  name: string;
  mutation: TypedDocumentNode<Data, Variables>;
  variables: Variables | (() => NoInfer<Variables> | undefined);
  /** What follows from the response beyond the records that it carries. */
  update?: (cache: ApolloCache, data: NoInfer<Data>) => void;
  /** Builds the response from the cache once the change shows there, in place of one that got lost. */
  responseFrom: (cache: ApolloCache, groupId: string) => NoInfer<Data> | undefined;
};

export type Send = <Data, Variables>(request: Request<Data, Variables>) => Promise<SavedChange<Data>>;

type Sent = Promise<SavedChange<unknown>>;

type OfGroup = { accountUuid: string; id: string };

/** How the service names the changes of one kind of group. */
export type GroupRequests = {
  typename: ProductGroup['__typename'];
  /** By default only what the service has confirmed. */
  read: (cache: ApolloCache, id: string, options?: { optimistic: boolean }) => ProductGroup | undefined;
  /** All groups of this kind, if the storefront is cached. */
  list: (storefront: Storefront | undefined) => readonly ProductGroup[];
  create: (send: Send, input: NewGroup & { accountUuid: string }) => Promise<ProductGroup | undefined>;
  /** The service takes title and visibility together, whichever of them changes. */
  edit: (send: Send, group: OfGroup, fields: () => { title: string; active: boolean }) => Sent;
  remove: (send: Send, group: OfGroup) => Sent;
  /** `move` returns undefined if the product is gone. */
  move: (
    send: Send,
    product: OfGroup & { accountProductId: string },
    move: () => { from: number; to: number } | undefined,
  ) => Sent;
  /** Whether one request adds products to several groups, and removes several products from a group. */
  takesSeveral: boolean;
  addProducts: (send: Send, groups: { accountUuid: string; ids: string[] }, products: string[]) => Sent;
  removeProducts: (send: Send, group: OfGroup, products: string[]) => Sent;
};

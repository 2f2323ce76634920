import type { ApolloCache } from '@apollo/client';
import { LinkStatus } from '@/api/generated/enumerations';
import type { Link } from '../Link';
import { isCollection } from '../rules/linkRules';
import { readLinkList, readListStatus, readUnlistedActiveLinks } from './linkCache';
import { shownLinks } from './shownLinks';

/** The active collections among these links. */
export const collectionsIn = (links: readonly Link[] = []): Link[] =>
  shownLinks(links, LinkStatus.Active).filter(isCollection);

/** The active collections that are loaded, including optimistic updates. */
export const readCollections = (cache: ApolloCache): Link[] =>
  readListStatus(cache) === LinkStatus.Archived
    ? readUnlistedActiveLinks(cache, { optimistic: true }).filter(isCollection)
    : collectionsIn(readLinkList(cache, { optimistic: true })?.items);

/*
 * Looks up the requests for a group by its kind; a `GroupKind` without an entry here fails to
 * compile.
 */
import type { GroupKind } from '../shared/GroupKind';
import { collectionRequests } from './collectionRequests';
import type { GroupRequests } from './groupRequests';
import { postRequests } from './postRequests';

export const requestsOf: Readonly<Record<GroupKind, GroupRequests>> = {
  collection: collectionRequests,
  post: postRequests,
};

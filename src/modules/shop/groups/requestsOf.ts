import type { GroupKind } from '@/navigation/routes/shopParameters';
import { collectionRequests } from './collectionRequests';
import type { GroupRequests } from './groupRequests';
import { postRequests } from './postRequests';

export const requestsOf: Readonly<Record<GroupKind, GroupRequests>> = {
  collection: collectionRequests,
  post: postRequests,
};

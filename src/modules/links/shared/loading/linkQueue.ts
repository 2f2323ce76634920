import { createQueue } from '@/services/graphql/queue';
import { refetchLinks } from './fetchLinks';

/**
 * Moves and pages name links by position, and every response carries whole links, so changes are sent in the order in
 * which the user made them, and pages load between them.
 */
export const linkQueue = createQueue({ refetch: refetchLinks });

import { createQueue } from '@/services/graphql/queue';
import { refetchLinks } from './fetchLinks';

/**
 * Moves and page requests refer to links by position, and every response contains whole links. So changes are sent one
 * at a time in the user's order, and pages load between them.
 */
export const linkQueue = createQueue({ refetch: refetchLinks });

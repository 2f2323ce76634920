import { createQueue } from '@/services/graphql/queue';

/**
 * Changes and pages name links by their places, and every answer brings whole links. So the service hears of them one
 * after the other, in the order in which the user made them. The user doesn't wait: each change shows at once.
 */
export const linkQueue = createQueue();

import { createQueue } from '@/services/graphql/queue';
import { refetchUser } from '@/services/user/refetchUser';

/** For what the user changes about themselves. */
export const userQueue = createQueue({ refetch: refetchUser });

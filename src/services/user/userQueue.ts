import { createQueue } from '../graphql/queue';
import { refetchUser } from './refetchUser';

/** For the user's record, and what it says of the selected account. */
export const userQueue = createQueue({ refetch: refetchUser });

import { hasErrorCode } from './hasErrorCode';

/** Whether the service responded that a record doesn't exist. */
export const isNotFound = (error: unknown): boolean => hasErrorCode(error, 'NOT_FOUND');

import { useEffect } from 'react';
import { useLogger } from './Logger';

/** Logs a query's error once, under a message that stays as it is (see `Logger`). */
export function useLoggedError(message: string, error: unknown): void {
  const logger = useLogger();
  useEffect(() => {
    if (error) logger.error(message, error);
  }, [message, error, logger]);
}

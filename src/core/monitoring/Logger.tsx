import { createContext, useContext, type PropsWithChildren } from 'react';
import { monitoring } from '../../platform/monitoring';

export type Logger = {
  debug: (message: string) => void;
  info: (message: string) => void;
  warning: (message: string) => void;
  error: (message: string, context?: unknown) => void;
};

const productionLogger: Logger = {
  debug: (message) => monitoring.log.debug(message),
  info: (message) => monitoring.log.info(message),
  warning: (message) => monitoring.log.warn(message),
  error: (message, context) => monitoring.log.error(message, describe(context)),
};

/** For code outside screens. */
export const getLogger = (): Logger => productionLogger;

const LoggerContext = createContext<Logger | undefined>(undefined);

export const LoggingProvider = ({ children }: PropsWithChildren) => (
  <LoggerContext value={productionLogger}>{children}</LoggerContext>
);

export function useLogger(): Logger {
  const logger = useContext(LoggerContext);
  if (!logger) throw new Error('useLoggerContext must be used within a LoggerProvider');
  return logger;
}

/** An error's own fields don't survive the way to the service, so they are named here. */
function describe(context: unknown): Record<string, unknown> | undefined {
  if (context === undefined || context === null) return undefined;
  if (context instanceof Error)
    return { error: { name: context.name, message: context.message, stack: context.stack } };
  return typeof context === 'object' ? { ...context } : { value: context };
}

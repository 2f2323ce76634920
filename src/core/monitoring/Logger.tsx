import { createContext, useContext, type PropsWithChildren } from 'react';
import { DataDog } from './DataDog';
import { describeError } from './describeError';

export type Logger = {
  debug: (message: string) => void;
  info: (message: string) => void;
  warning: (message: string) => void;
  /**
   * Never reword a message: monitoring groups errors by it, and saved searches and alerts may look for it. That is why
   * some still name a hook that is gone.
   */
  error: (message: string, context?: unknown) => void;
};

/** Writes to the logs of the monitoring service. */
export const ProductionLogger = (): Logger => ({
  debug: (message) => DataDog.log.debug(message),
  info: (message) => DataDog.log.info(message),
  warning: (message) => DataDog.log.warn(message),
  error: (message, context) => DataDog.log.error(message, toAttributes(context)),
});

/** Writes to the console instead. To use it while developing, make it the `appLogger`. */
export const DebugLogger = (): Logger => ({
  debug: (message) => console.debug(message),
  info: (message) => console.info(message),
  warning: (message) => console.warn(message),
  error: (message, context) => console.error(message, context),
});

const appLogger = ProductionLogger();

/** For code outside components. */
export const getLogger = (): Logger => appLogger;

const LoggerContext = createContext<Logger | undefined>(undefined);

export const LoggingProvider = ({ children }: PropsWithChildren) => (
  <LoggerContext value={appLogger}>{children}</LoggerContext>
);

export function useLogger(): Logger {
  const logger = useContext(LoggerContext);
  if (!logger) throw new Error('useLoggerContext must be used within a LoggerProvider');
  return logger;
}

/** An Error's fields aren't enumerable and would be lost in serialisation, so they are copied. */
function toAttributes(context: unknown): Record<string, unknown> | undefined {
  if (context === undefined || context === null) return undefined;
  if (context instanceof Error) return { error: describeError(context) };
  return typeof context === 'object' ? { ...context } : { value: context };
}

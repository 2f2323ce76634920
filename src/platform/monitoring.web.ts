/*
 * Turns monitoring calls into records, told apart by their `kind`, and hands them to the local
 * service's `monitoring` sink.
 */
import { recordLocally } from './localService.web';
import type { Attributes, Monitoring } from './monitoring.types';

/**
 * `content` is spread last, so a `kind` in it would win; callers therefore nest free-form
 * attributes under a key of their own.
 */
const record = (kind: string, content: Attributes) => recordLocally('monitoring', { kind, ...content });

const logger = (level: string) => (message: string, context?: Attributes) => record('log', { level, message, context });

let spans = 0;

export const monitoring: Monitoring = {
  start: async ({ environment, versionSuffix }) => record('start', { environment, versionSuffix }),
  setUser: (user) => record('user', { user }),
  clearUser: () => record('user', { user: null }),
  addAttributes: (attributes) => record('attributes', { attributes }),
  startView: (_key, name) => record('view', { name }),
  log: { debug: logger('debug'), info: logger('info'), warn: logger('warn'), error: logger('error') },
  addError: (message, stack, context) => record('error', { message, stack, context }),
  addFlagEvaluation: (name, value) => record('flag', { name, value }),
  startSpan: async (name) => {
    // Nothing awaits between here and the return, so overlapping calls get different ids: the
    // first records 1 and returns "1".
    spans += 1;
    record('span', { name, id: spans });
    return String(spans);
  },
  operationHeaders: (type, name) => ({ 'operation-type': type, 'operation-name': name }),
  finishSpan: async (id) => record('spanEnd', { id }),
};

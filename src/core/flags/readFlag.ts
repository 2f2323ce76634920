import { isRecord } from '../isRecord';
import type { FlagProject } from './flagProjects';

type FlagRequest<Value> = { project: FlagProject; name: string; fallback: Value; recordsExposure: boolean };

/** The fallback applies only until the flags have loaded. After that, an unknown gate is off. */
export const readGate = ({ project, name, fallback, recordsExposure }: FlagRequest<boolean>): boolean =>
  project.gate(name, { recordsExposure }) ?? fallback;

/** A served config replaces the fallback: fields that are missing, or dropped for their type, aren't filled in. */
export function readConfig<Value extends object>(request: FlagRequest<Value>): Partial<Value> {
  const { project, name, fallback, recordsExposure } = request;
  const config = withoutMistypedFields(project.config(name, { recordsExposure }) ?? {}, fallback);
  return Object.keys(config).length > 0 ? config : fallback;
}

/** `useSyncExternalStore` needs the same object on every read. */
const filteredConfigs = new WeakMap<object, object>();

function withoutMistypedFields<Value extends object>(served: object, example: Value): Partial<Value> {
  if (hasFieldTypesOf(served, example)) return served;
  const fields = Object.entries(served).filter(([name, value]) => hasFieldTypesOf({ [name]: value }, example));
  const filtered = filteredConfigs.get(served) ?? Object.fromEntries(fields);
  filteredConfigs.set(served, filtered);
  return filtered;
}

/** Fields that only one of the two has are not compared. */
function hasFieldTypesOf<Value extends object>(served: object, example: Value): served is Partial<Value> {
  const fields = new Map(Object.entries(served));
  return Object.entries(example).every(([name, value]) => !fields.has(name) || hasTypeOf(fields.get(name), value));
}

function hasTypeOf(value: unknown, example: unknown): boolean {
  if (Array.isArray(example)) {
    return Array.isArray(value) && (example.length === 0 || value.every((item) => hasTypeOf(item, example[0])));
  }
  return isRecord(example) ? isRecord(value) && hasFieldTypesOf(value, example) : typeof value === typeof example;
}

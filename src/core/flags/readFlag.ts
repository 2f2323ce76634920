import type { FlagProject } from './flagProjects';

type Reading<Value> = { project: FlagProject; name: string; fallback: Value; recordsExposure: boolean };

/** The fallback holds only until the service has answered: a gate that it doesn't know is closed. */
export const readGate = ({ project, name, fallback, recordsExposure }: Reading<boolean>): boolean =>
  project.gate(name, { recordsExposure }) ?? fallback;

/** A served value is taken whole: what it lacks isn't filled in. */
export function readConfig<Value extends object>(reading: Reading<Value>): Partial<Value> {
  const { project, name, fallback, recordsExposure } = reading;
  const served = project.config(name, { recordsExposure });
  return served && Object.keys(served).length > 0 && isOfKind(served, fallback) ? served : fallback;
}

/** Whether each field that is there is of the expected type. */
function isOfKind<Value extends object>(served: object, expected: Value): served is Partial<Value> {
  const fields = new Map(Object.entries(served));
  return Object.entries(expected).every(
    ([name, value]) => !fields.has(name) || typeof fields.get(name) === typeof value,
  );
}

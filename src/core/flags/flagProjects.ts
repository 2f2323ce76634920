/*
 * Builds the two flag projects, each with the local overrides laid over what is served. Both read
 * the same overrides, so one applies to its name in either project, and listeners hear of changes
 * from both sources.
 */
import { createFlagProject, type FlagReadOptions } from '@/platform/flagProject';
import { Environment } from '../settings/Environment';
import { localOverrides } from './localOverrides';

const project = (key: () => string | undefined) => {
  const served = createFlagProject(key);
  const overrides = (): Record<string, unknown> => localOverrides.getState();
  return {
    ...served,

    subscribe(listener: () => void): () => void {
      const subscriptions = [served.subscribe(listener), localOverrides.subscribe(listener)];
      return () => subscriptions.forEach((unsubscribe) => unsubscribe());
    },

    // An override of false wins as well. The served project is then not asked, so the read isn't
    // passed on for recording.
    gate(name: string, reading: FlagReadOptions): boolean | undefined {
      const override = overrides()[name];
      return typeof override === 'boolean' ? override : served.gate(name, reading);
    },

    // The second check keeps out null, whose type is 'object' too.
    config(name: string, reading: FlagReadOptions): object | undefined {
      const override = overrides()[name];
      return typeof override === 'object' && override ? override : served.config(name, reading);
    },
  };
};

export type FlagProject = ReturnType<typeof project>;

/** Targets accounts. */
export const mainFlags = project(() => Environment.STATSIG_API_KEY);
/** Targets users. */
export const userFlags = project(() => Environment.STATSIG_WAREHOUSE_NATIVE_API_KEY);

import { useSyncExternalStore } from 'react';
import { FeatureFlagDefaults } from './FeatureFlagDefaults';
import { mainFlags, userFlags, type FlagProject } from './flagProjects';
import { readConfig } from './readFlag';

const { configs, userConfigs, experiments } = FeatureFlagDefaults;

type Configs = typeof configs;
type UserConfigs = typeof userConfigs;
export type ExperimentName = keyof typeof experiments;
export type Experiment = { variant?: string };

/** The selected account's remote config. Any field can be missing. */
export const useConfig = <Name extends keyof Configs>(name: Name): Partial<Configs[Name]> =>
  useValues(mainFlags, name, configs[name], false);

export const useUserConfig = <Name extends keyof UserConfigs>(name: Name): Partial<UserConfigs[Name]> =>
  useValues(userFlags, name, userConfigs[name], true);

/** Like `useConfig`, but logs an exposure. Use it for configs that are part of an experiment. */
export const useExperimentConfig = <Name extends keyof Configs>(name: Name): Partial<Configs[Name]> =>
  useValues(mainFlags, name, configs[name], true);

/** The user's variant of an experiment; `variants.ts` lists the values. */
export const useUserExperiment = (name: ExperimentName): Experiment =>
  useValues(userFlags, name, experiments[name], true);

/** The same for an experiment that runs in the main project, which targets accounts. */
export const useExperiment = (name: ExperimentName): Experiment => useValues(mainFlags, name, experiments[name], true);

const useValues = <Value extends object>(
  project: FlagProject,
  name: string,
  fallback: Value,
  recordsExposure: boolean,
) => useSyncExternalStore(project.subscribe, () => readConfig({ project, name, fallback, recordsExposure }));

import { useSyncExternalStore } from 'react';
import { FeatureFlagDefaults } from './FeatureFlagDefaults';
import { mainFlags, warehouseNativeFlags, type FlagProject } from './flagProjects';
import { readConfig } from './readFlag';

const { configs, configs_wn: warehouseNativeConfigs, experiments } = FeatureFlagDefaults;

type Configs = typeof configs;
type WarehouseNativeConfigs = typeof warehouseNativeConfigs;
export type ExperimentName = keyof typeof experiments;
export type Experiment = { variant?: string };

/** The signed-in user's remote config. Any field can be missing. */
export const useConfig = <Name extends keyof Configs>(name: Name): Partial<Configs[Name]> =>
  useValues(mainFlags, name, configs[name], false);

export const useWarehouseNativeConfig = <Name extends keyof WarehouseNativeConfigs>(
  name: Name,
): Partial<WarehouseNativeConfigs[Name]> => useValues(warehouseNativeFlags, name, warehouseNativeConfigs[name], true);

/** Like `useConfig`, but logs an exposure. Use it for configs that are part of an experiment. */
export const useExperimentConfig = <Name extends keyof Configs>(name: Name): Partial<Configs[Name]> =>
  useValues(mainFlags, name, configs[name], true);

/** The user's variant of an experiment; `variants.ts` lists the values. */
export const useWarehouseNativeExperiment = (name: ExperimentName): Experiment =>
  useValues(warehouseNativeFlags, name, experiments[name], true);

/** The same for an experiment that runs in the main project. */
export const useExperiment = (name: ExperimentName): Experiment => useValues(mainFlags, name, experiments[name], true);

const useValues = <Value extends object>(
  project: FlagProject,
  name: string,
  fallback: Value,
  recordsExposure: boolean,
) => useSyncExternalStore(project.subscribe, () => readConfig({ project, name, fallback, recordsExposure }));

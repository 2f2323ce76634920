import { useSyncExternalStore } from 'react';
import { FeatureFlagDefaults } from './FeatureFlagDefaults';
import { mainFlags, warehouseNativeFlags, type FlagProject } from './flagProjects';
import { readConfig } from './readFlag';

const { configs, configs_wn: warehouseNativeConfigs, experiments } = FeatureFlagDefaults;

type Configs = typeof configs;
type WarehouseNativeConfigs = typeof warehouseNativeConfigs;
export type ExperimentName = keyof typeof experiments;
export type Experiment = { variant?: string };

/** Values that the flag service sets for the signed-in user. */
export const useConfig = <Name extends keyof Configs>(name: Name): Partial<Configs[Name]> =>
  useValues(mainFlags, name, configs[name], false);

export const useWarehouseNativeConfig = <Name extends keyof WarehouseNativeConfigs>(
  name: Name,
): Partial<WarehouseNativeConfigs[Name]> => useValues(warehouseNativeFlags, name, warehouseNativeConfigs[name], true);

/** For values that divide users into groups: reading them counts the user in. */
export const useExperimentConfig = <Name extends keyof Configs>(name: Name): Partial<Configs[Name]> =>
  useValues(mainFlags, name, configs[name], true);

/** The arm of an experiment that the user is in; the arms stand in `variants`. */
export const useExperiment = (name: ExperimentName): Experiment => useValues(mainFlags, name, experiments[name], true);

export const useWarehouseNativeExperiment = (name: ExperimentName): Experiment =>
  useValues(warehouseNativeFlags, name, experiments[name], true);

const useValues = <Value extends object>(
  project: FlagProject,
  name: string,
  fallback: Value,
  recordsExposure: boolean,
) => useSyncExternalStore(project.subscribe, () => readConfig({ project, name, fallback, recordsExposure }));

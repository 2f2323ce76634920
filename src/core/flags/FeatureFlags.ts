/*
 * Reads the main project's flags anew on each call and keeps no values itself. Gates come straight
 * from `mainFlags`, while configs and experiments pass through `readSafely`, which supplies a
 * fallback. The experiment variants ask for the exposure to be recorded, the others don't.
 */
import { getLogger } from '../monitoring/Logger';
import { FeatureFlagDefaults } from './FeatureFlagDefaults';
import { mainFlags } from './flagProjects';
import { readConfig } from './readFlag';

const { configs, experiments } = FeatureFlagDefaults;

type Gate = keyof typeof FeatureFlagDefaults.gates;
type Configs = typeof configs;

/** The main project's flags for code outside components. Values can change, so don't cache them. */
export const FeatureFlags = {
  // A gate for which the project has no value counts as off.
  getFlag: (name: Gate): boolean => mainFlags.gate(name, { recordsExposure: false }) ?? false,
  getExperimentFlag: (name: Gate): boolean => mainFlags.gate(name, { recordsExposure: true }) ?? false,

  getConfig: <Name extends keyof Configs>(name: Name, fallback: Configs[Name] = configs[name]) =>
    readSafely(name, fallback, false),
  getExperimentConfig: <Name extends keyof Configs>(name: Name, fallback: Configs[Name] = configs[name]) =>
    readSafely(name, fallback, true),
  getExperiment: (name: keyof typeof experiments, fallback: { variant: string } = experiments[name]) =>
    readSafely(name, fallback, true),
};

/**
 * The result is partial, so callers must cope with absent fields. If reading throws, they get the
 * whole fallback.
 */
function readSafely<Value extends object>(name: string, fallback: Value, recordsExposure: boolean): Partial<Value> {
  try {
    return readConfig({ project: mainFlags, name, fallback, recordsExposure });
  } catch {
    getLogger().warning('Statsig failed to get value');
    return fallback;
  }
}

import { useEffect, useSyncExternalStore } from 'react';
import { DataDog } from '../monitoring/DataDog';
import { FeatureFlagDefaults } from './FeatureFlagDefaults';
import { mainFlags, userFlags, type FlagProject } from './flagProjects';
import { readGate } from './readFlag';

const { gates, userGates } = FeatureFlagDefaults;

/** Whether a feature is on for the selected account. */
export const useFlag = (name: keyof typeof gates): boolean =>
  useMonitored(name, useGate(mainFlags, name, gates[name], false));

/** The same for a gate of `userGates`, which targets users. Logs an exposure. */
export const useUserFlag = (name: keyof typeof userGates): boolean =>
  useMonitored(name, useGate(userFlags, name, userGates[name], true));

/** Like `useFlag`, but logs an exposure. Use it for gates that are part of an experiment. */
export const useExperimentFlag = (name: keyof typeof gates): boolean => useGate(mainFlags, name, gates[name], true);

/** Whether the main project's flags have been fetched, or are late. */
export const useFlagsInitialised = (): boolean => useSyncExternalStore(mainFlags.subscribe, mainFlags.isInitialised);

const useGate = (project: FlagProject, name: string, fallback: boolean, recordsExposure: boolean): boolean =>
  useSyncExternalStore(project.subscribe, () => readGate({ project, name, fallback, recordsExposure }));

/** Reports the flag values that a screen rendered with to monitoring. */
function useMonitored(name: string, value: boolean): boolean {
  useEffect(() => DataDog.rum.addFeatureFlagEvaluation(name, value));
  return value;
}

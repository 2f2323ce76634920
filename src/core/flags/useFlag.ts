import { useEffect, useSyncExternalStore } from 'react';
import { DataDog } from '../monitoring/DataDog';
import { FeatureFlagDefaults } from './FeatureFlagDefaults';
import { mainFlags, warehouseNativeFlags, type FlagProject } from './flagProjects';
import { readGate } from './readFlag';

const { gates, gates_wn: warehouseNativeGates } = FeatureFlagDefaults;

/** Whether a feature is on for the signed-in user. */
export const useFlag = (name: keyof typeof gates): boolean =>
  useMonitored(name, useGate(mainFlags, name, gates[name], false));

export const useWarehouseNativeFlag = (name: keyof typeof warehouseNativeGates): boolean =>
  useMonitored(name, useGate(warehouseNativeFlags, name, warehouseNativeGates[name], true));

/** Like `useFlag`, but logs an exposure. Use it for gates that are part of an experiment. */
export const useExperimentFlag = (name: keyof typeof gates): boolean => useGate(mainFlags, name, gates[name], true);

/** Whether the main project's flags have been fetched, or are late. */
export const useFlagsInitialised = (): boolean => useSyncExternalStore(mainFlags.subscribe, mainFlags.isInitialised);

/** Logs an event to the flag service, which measures experiments by it. */
export const useLogEvent = () => mainFlags.logEvent;

const useGate = (project: FlagProject, name: string, fallback: boolean, recordsExposure: boolean): boolean =>
  useSyncExternalStore(project.subscribe, () => readGate({ project, name, fallback, recordsExposure }));

/** Reports the flag values that a screen rendered with to monitoring. */
function useMonitored(name: string, value: boolean): boolean {
  useEffect(() => DataDog.rum.addFeatureFlagEvaluation(name, value));
  return value;
}

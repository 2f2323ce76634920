/*
 * Builds settings from the service's default origin and turns the catalogue off.
 */
import { DEFAULT_ORIGIN, settingsFor } from '../../service/settings';

export const buildSettings = { ...settingsFor(DEFAULT_ORIGIN), LOCAL_SERVICE: DEFAULT_ORIGIN };
export const showsCatalogue = false;

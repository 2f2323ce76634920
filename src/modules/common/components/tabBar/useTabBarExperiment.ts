import { useUserExperiment } from '@/core/flags/useConfig';
import { tabStyleOf, type TabStyle } from './tabTables';

/** The tab bar's tabs and style. Re-renders when the experiment's variant changes. */
export const useTabBarExperiment = (): TabStyle => tabStyleOf(useUserExperiment('mobile_bottom_tab_style').variant);

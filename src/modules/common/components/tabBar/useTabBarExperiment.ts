import { useWarehouseNativeExperiment } from '@/core/flags/useConfig';
import { tabStyleOf, type TabStyle } from './tabTables';

/** Which tabs the bar has and how they look. Follows the experiment while the app runs. */
export const useTabBarExperiment = (): TabStyle =>
  tabStyleOf(useWarehouseNativeExperiment('mobile_bottom_tab_style').variant);

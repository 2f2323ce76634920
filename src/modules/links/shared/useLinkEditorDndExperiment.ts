import { useWarehouseNativeExperiment } from '@/core/flags/useConfig';
import { LinkeditorDndVariants } from '@/core/flags/variants';

/** Whether links get into and out of collections by menus and panels, and not by dragging in the list. */
export const useLinkEditorDndExperiment = (): boolean =>
  useWarehouseNativeExperiment('feature_linkeditor_dnd_v2').variant === LinkeditorDndVariants.PANEL_REORDERING;

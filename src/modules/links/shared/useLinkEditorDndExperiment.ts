import { useUserExperiment } from '@/core/flags/useConfig';
import { LinkeditorDndVariants } from '@/core/flags/variants';

/** True if links move into and out of collections through menus and panels, instead of by dragging in the list. */
export const useLinkEditorDndExperiment = (): boolean =>
  useUserExperiment('feature_linkeditor_dnd_v2').variant === LinkeditorDndVariants.PANEL_REORDERING;

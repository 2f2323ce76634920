/*
 * Gathers the flags that decide which actions the editor offers into one object.
 */
import { useFlag, useUserFlag } from '@/core/flags/useFlag';
import { useLinkEditorDndExperiment } from '@/modules/links/shared/useLinkEditorDndExperiment';
import type { ActionFlags } from './actionRules';

export function useActionFlags(): ActionFlags {
  // Read before the object is built: called after the && below, this hook would be skipped
  // whenever the experiment is off, and hooks must run on each render.
  const hasCollections = useFlag('feature_linkeditor_groups');
  return {
    hasMenu: useUserFlag('mobile-link-config-panel-header'),
    hasShortLinks: useFlag('enable_link_shortening_on_native_mobile'),
    movesInEditor: useLinkEditorDndExperiment() && hasCollections,
  };
}

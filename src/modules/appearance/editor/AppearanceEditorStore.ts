import type { SocialLinkType } from '@/api/generated/enumerations';
import { createAccountStore, hookFor } from '@/core/stores';
import type { AppearancePayload } from '../shared/useAppearance';

/** The sheet's positions, by the index of their snap point. */
export const SnapPoint = { QUARTER_SCREEN: 0, HALF_SCREEN: 1, FOUR_FIFTH_SCREEN: 2, FULL_SCREEN: 3 } as const;

export type AppearanceTab = 'Profile' | 'Themes' | 'Background' | 'Buttons' | 'Fonts';

export type ColorKey = 'backgroundColor' | 'buttonColor' | 'buttonTextColor' | 'buttonShadowColor' | 'fontColor';

/** A page that takes the place of the tab's own for a while. */
export type AppearanceSubStage =
  | { name: 'ColorSelector'; colorKey: ColorKey; value: string; payloadOf?: (color: string) => AppearancePayload }
  | { name: 'AddSocialIcons' }
  | { name: 'EditSocialIcons'; type: SocialLinkType };

type EditorState = {
  isOpen: boolean;
  position: number;
  tab: AppearanceTab;
  /** The last one shows. */
  subStages: readonly AppearanceSubStage[];
  /** Where the tab's own page was scrolled to when a sub-stage took its place. */
  scrollOffset: number;
};

/** The state of the appearance editor, which opens over the preview of the page. */
export const AppearanceEditorStore = createAccountStore<EditorState>(() => ({
  isOpen: false,
  position: SnapPoint.HALF_SCREEN,
  tab: 'Profile',
  subStages: [],
  scrollOffset: 0,
}));

export const useAppearanceEditorStore = hookFor(AppearanceEditorStore);

const { getState, setState } = AppearanceEditorStore;

/** Opens on the tab that was shown last, unless another is given. */
export const openEditor = (tab: AppearanceTab = getState().tab): void =>
  setState({ isOpen: true, position: SnapPoint.HALF_SCREEN, tab, subStages: [], scrollOffset: 0 });

export const closeEditor = (): void => setState({ isOpen: false, subStages: [], scrollOffset: 0 });

/** Raises the sheet if only its tabs were visible. */
export const selectTab = (tab: AppearanceTab): void =>
  setState(({ position }) => ({
    tab,
    subStages: [],
    scrollOffset: 0,
    position: Math.max(position, SnapPoint.HALF_SCREEN),
  }));

export const setPosition = (position: number): void => setState({ position });

export const openSubStage = (subStage: AppearanceSubStage): void =>
  setState(({ subStages }) => ({ subStages: [...subStages, subStage] }));

/** Returns to the page that the sub-stage was opened from. */
export const closeSubStage = (): void => setState(({ subStages }) => ({ subStages: subStages.slice(0, -1) }));

/** Returns to the tab's own page. */
export const closeSubStages = (): void => setState({ subStages: [] });

/*
 * Holds the editor's tabs in their order, each with its icon and text keys, and answers two
 * questions about them. The tabs on offer depend on the avatar mode, while a title is looked up in
 * the full list, so Themes has one even when it is filtered out.
 */
import { AvatarMode } from '@/api/generated/enumerations';
import type { TextKey } from '@/i18n/TextKey';
import type { IconName } from '@/modules/common';
import type { AppearanceTab } from './AppearanceEditorStore';

type TabEntry = { tab: AppearanceTab; icon: IconName; label: TextKey; title: TextKey };

const AppearanceTabsMapper: readonly TabEntry[] = [
  { tab: 'Profile', icon: 'user', label: 'Appearance:navigation.labelProfile', title: 'Profile:profileStage.title' },
  { tab: 'Themes', icon: 'palette', label: 'Appearance:navigation.labelThemes', title: 'Profile:themesStage.title' },
  {
    tab: 'Background',
    icon: 'image',
    label: 'Appearance:navigation.labelBackground',
    title: 'Profile:backgroundStage.title',
  },
  { tab: 'Buttons', icon: 'button', label: 'Appearance:navigation.labelButtons', title: 'Profile:buttonsStage.title' },
  { tab: 'Fonts', icon: 'text', label: 'Appearance:navigation.labelFonts', title: 'Profile:fontsStage.title' },
];

/** A hero picture takes its colours from the picture, so the page has no theme then. */
export const getAppearanceTabs = (avatarMode: AvatarMode | null | undefined): readonly TabEntry[] =>
  AppearanceTabsMapper.filter(({ tab }) => tab !== 'Themes' || avatarMode !== AvatarMode.Hero);

/**
 * The list's type doesn't guarantee an entry for each tab, hence the `undefined` that callers must
 * handle.
 */
export const titleOf = (tab: AppearanceTab): TextKey | undefined =>
  AppearanceTabsMapper.find((entry) => entry.tab === tab)?.title;

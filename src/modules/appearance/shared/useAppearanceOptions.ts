import { useMemo } from 'react';
import { useAppearanceOptionsQuery } from '@/api/generated/operations';
import { useFlag } from '@/core/flags/useFlag';
import { useUserStore } from '@/core/user/UserStore';
import { useLoadState } from '@/modules/common';
import { toBackgrounds, toFontGroups, toThemes } from './appearanceOptions';

const nothing = { themes: [], backgrounds: [], fonts: [] };

/** What a creator can choose from. The lists are empty until they have loaded. */
export function useAppearanceOptions() {
  const hasAccount = useUserStore(({ isAccountAvailable }) => isAccountAvailable);
  const keepsTheme = useFlag('feature_complementary_custom_theme_properties');
  const { data, error, refetch } = useAppearanceOptionsQuery({ skip: !hasAccount });
  const options = data?.appearanceOptions;
  const loadState = useLoadState({ data: options, error, refetch });

  const lists = useMemo(() => {
    if (!options) return nothing;
    const themes = toThemes(options);
    return {
      // Where own styles keep the theme, there is no custom one to choose.
      themes: keepsTheme ? themes.filter(({ id }) => id !== 'custom') : themes,
      backgrounds: toBackgrounds(options),
      fonts: toFontGroups(options),
    };
  }, [options, keepsTheme]);

  return { ...lists, loadState };
}

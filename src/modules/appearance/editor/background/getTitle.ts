import { i18nInstance } from '@/i18n/language';
import type { AppearanceOptionItem } from '../../shared/appearanceOptions';

type Options = { title: string; themes: readonly AppearanceOptionItem[]; currentTheme: string };

/** The default style is the theme's own background, so it is named after the theme. */
export function getTitle({ title, themes, currentTheme }: Options): string {
  if (title.toLocaleLowerCase() !== 'default') return title;
  return themes.find(({ id }) => id === currentTheme)?.title || i18nInstance.t('Profile:backgroundStage.defaultStyle');
}

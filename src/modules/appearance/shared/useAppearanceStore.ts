import { AvatarMode } from '@/api/generated/enumerations';
import type { AppearanceSettingsQuery } from '@/api/generated/types';
import { createAccountStore, hookFor } from '@/core/stores';
import { isGradient } from './gradients';

const initialState = {
  /** The theme's key, or "custom" for a theme that the creator made. */
  theme: '',
  avatarMode: AvatarMode.CircleSmall as AvatarMode,
  background: '',
  backgroundColor: '',
  backgroundImage: null as string | null | undefined,
  backgroundGradient: 'colorup',
  backgroundHeroColor: '',
  luminance: '',
  buttonStyle: '',
  buttonColor: '',
  buttonTextColor: '',
  buttonShadowColor: '',
  fontStyle: '',
  fontColor: '',
  isLogoVisible: true,
  pageTitle: '',
  description: '',
  profilePictureUrl: '',
};

export type AppearanceState = typeof initialState;
type Settings = NonNullable<AppearanceSettingsQuery['appearanceSettings']>;

type Appearance = {
  state: AppearanceState;
  /** Whether `state` holds the account's settings. A failed refresh keeps those that it had. */
  status: 'loading' | 'loaded' | 'failed';
  update: (changes: Partial<AppearanceState>) => void;
  /** Replaces the whole state with the settings from the service. */
  refresh: (settings: Settings) => void;
};

/** The appearance of the selected account's page, as the service last accepted it. */
export const AppearanceStore = createAccountStore<Appearance>((set) => ({
  state: initialState,
  status: 'loading',
  update: (changes) => set(({ state }) => ({ state: { ...state, ...changes } })),
  refresh: (settings) => set({ state: toAppearanceState(settings), status: 'loaded' }),
}));

export const useAppearanceStore = hookFor(AppearanceStore);

function toAppearanceState(settings: Settings): AppearanceState {
  const style = settings.backgroundStyle || '';
  return {
    theme: settings.theme || '',
    avatarMode: settings.avatarMode || AvatarMode.CircleSmall,
    background: style,
    backgroundColor: settings.backgroundColor || '',
    backgroundImage: settings.backgroundImage,
    backgroundGradient: isGradient(style) ? style : 'colorup',
    backgroundHeroColor: settings.backgroundHeroColor || '',
    luminance: settings.luminance || '',
    buttonStyle: settings.buttonStyle || '',
    buttonColor: settings.buttonColor || '',
    buttonTextColor: settings.buttonTextColor || '',
    buttonShadowColor: settings.shadowColor || '',
    fontStyle: settings.fontStyle || '',
    fontColor: settings.fontColor || '',
    isLogoVisible: settings.isLogoVisible === true,
    pageTitle: settings.pageTitle || '',
    description: settings.description || '',
    profilePictureUrl: settings.profilePicture || '',
  };
}

import type { AccountFieldsInput } from '@/api/generated/types';
import { takeTurn, type Choice } from '@/services/media/choices';
import { ColorUtils } from '@/theme/ColorUtils';
import type { AppearanceState } from './useAppearanceStore';

export type AppearanceChanges = Partial<AppearanceState>;
type Key = keyof AppearanceState;
type Fields = { [Name in Key]: (value: NonNullable<AppearanceState[Name]>) => AccountFieldsInput };

const luminanceOf = (color: string) => (ColorUtils.isDark(color) ? 'dark' : 'light');

/** The account fields that each appearance key writes. Without `keepsTheme`, an own style turns the theme into "custom". */
export function variableFunctions(keepsTheme: boolean): Fields {
  const ownTheme = keepsTheme ? {} : { colourway: 'custom' };
  return {
    theme: (colourway) => ({ colourway }),
    avatarMode: (mode) => ({ avatar_mode: mode }),
    background: (style) => ({ ...ownTheme, background_style: style }),
    backgroundColor: (color) => ({ background_color: color, luminance: luminanceOf(color) }),
    backgroundImage: (url) => ({ background_image: url }),
    backgroundGradient: (direction) => ({ background_style: direction }),
    backgroundHeroColor: (color) => ({ background_hero_color: color }),
    luminance: (luminance) => ({
      luminance,
      ...(luminance === 'dark'
        ? { background_color: '#000000', button_color: '#000000', shadow_color: '#FFFFFF' }
        : { background_color: '#FFFFFF', button_color: '#FFFFFF', shadow_color: '#000000' }),
    }),
    buttonStyle: (style) => ({ ...ownTheme, button_style: style }),
    buttonColor: (color) => ({ button_color: color }),
    buttonTextColor: (color) => ({ button_text_color: color }),
    buttonShadowColor: (color) => ({ shadow_color: color }),
    fontStyle: (font) => ({ ...ownTheme, font_style: font }),
    fontColor: (color) => ({ font_color: color }),
    isLogoVisible: (isVisible) => ({ white_label: isVisible ? 0 : 1 }),
    pageTitle: (title) => ({ page_title: title }),
    description: (bio) => ({ description: bio }),
    profilePictureUrl: (url) => ({ custom_avatar: url }),
  };
}

export const keysOf = (changes: AppearanceChanges): Key[] =>
  // `Object.keys` loses the type of the keys.
  // oxlint-disable-next-line typescript/no-unsafe-type-assertion
  Object.keys(changes) as Key[];

/** Where two changes write the same field, the later one wins. A change without a value writes nothing. */
export function accountFieldsOf(changes: AppearanceChanges, keepsTheme: boolean): AccountFieldsInput {
  const fieldsOf = variableFunctions(keepsTheme);
  const write = <Name extends Key>(name: Name, value: AppearanceChanges[Name]) =>
    value === undefined || value === null ? {} : fieldsOf[name](value);
  return Object.assign({}, ...keysOf(changes).map((name) => write(name, changes[name])));
}

const backgroundKeys: readonly Key[] = ['theme', 'background', 'backgroundColor', 'backgroundGradient'];

/** Which picture a change replaces. One that is still being uploaded then gives way. */
export function pictureIn(changes: AppearanceChanges): 'profilePicture' | 'background' | undefined {
  if ('profilePictureUrl' in changes) return 'profilePicture';
  return backgroundKeys.some((name) => name in changes) ? 'background' : undefined;
}

/** A background picture brings button colours along. Those that were chosen during its upload stay. */
export function withoutReplaced<Fields extends object>(fields: Fields, choice: Choice): Partial<Fields> {
  const latest: Partial<Fields> = { ...fields };
  for (const name in latest) if (!takeTurn(name, choice)) delete latest[name];
  return latest;
}

/** These also show outside the appearance screens, which read them from the user's record. */
const userFields: readonly (keyof AccountFieldsInput)[] = [
  'colourway',
  'avatar_mode',
  'custom_avatar',
  'page_title',
  'description',
  'white_label',
];

export const changesUser = (fields: AccountFieldsInput): boolean => userFields.some((name) => name in fields);

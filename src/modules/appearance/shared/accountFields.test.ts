/*
 * Checks how appearance changes become account fields, and which of those fields call for reading
 * the user's record again. Each row of the table goes through `accountFieldsOf` twice, first for a
 * page whose theme may turn into "custom", then for one that keeps it. The whole result is
 * compared, so an extra field with a value fails the test just as a missing one does.
 */
import { AvatarMode } from '@/api/generated/enumerations';
import { accountFieldsOf, changesUser, type AppearanceChanges } from './accountFields';

const image = 'https://pictures.example/glaze.png';

/** What each change writes. The last column is for a page that keeps its theme, where that makes a difference. */
const cases: [changes: AppearanceChanges, fields: object, fieldsKeepingTheme?: object][] = [
  [{ theme: 'lake-black' }, { colourway: 'lake-black' }],
  [{ avatarMode: AvatarMode.Hero }, { avatar_mode: 'HERO' }],
  [{ background: 'flat' }, { colourway: 'custom', background_style: 'flat' }, { background_style: 'flat' }],
  [{ backgroundColor: '#7F7F7F' }, { background_color: '#7F7F7F', luminance: 'dark' }],
  [{ backgroundColor: '#808080' }, { background_color: '#808080', luminance: 'light' }],
  [{ backgroundImage: image }, { background_image: image }],
  [{ backgroundGradient: 'colordown' }, { background_style: 'colordown' }],
  [{ backgroundHeroColor: '#C7DAF7' }, { background_hero_color: '#C7DAF7' }],
  [
    { luminance: 'dark' },
    { luminance: 'dark', background_color: '#000000', button_color: '#000000', shadow_color: '#FFFFFF' },
  ],
  [{ luminance: '' }, { luminance: '', background_color: '#FFFFFF', button_color: '#FFFFFF', shadow_color: '#000000' }],
  [{ buttonStyle: 'outline' }, { colourway: 'custom', button_style: 'outline' }, { button_style: 'outline' }],
  [{ buttonColor: '#131415' }, { button_color: '#131415' }],
  [{ buttonTextColor: '#FFFFFF' }, { button_text_color: '#FFFFFF' }],
  [{ buttonShadowColor: '#131415' }, { shadow_color: '#131415' }],
  [{ fontStyle: 'lora' }, { colourway: 'custom', font_style: 'lora' }, { font_style: 'lora' }],
  [{ fontColor: '#131415' }, { font_color: '#131415' }],
  [{ isLogoVisible: true }, { white_label: 0 }],
  [{ isLogoVisible: false }, { white_label: 1 }],
  [{ pageTitle: 'Maya Okafor' }, { page_title: 'Maya Okafor' }],
  [{ description: '' }, { description: '' }],
  [{ profilePictureUrl: '' }, { custom_avatar: '' }],
  // Several at once: the later one wins, and one without a value writes nothing.
  [
    { luminance: 'dark', backgroundColor: '#FFFFFF', backgroundImage: undefined },
    { luminance: 'light', background_color: '#FFFFFF', button_color: '#000000', shadow_color: '#FFFFFF' },
  ],
];

// A row without a third column expects the same fields in both runs, through the default value.
test.each(cases)('%j writes %j', (changes, fields, fieldsKeepingTheme = fields) => {
  // Key order decides the last row: `luminance` first writes a black background, then
  // `backgroundColor` replaces it with white and sets luminance to "light", while the black button
  // and white shadow stay.
  expect(accountFieldsOf(changes, false)).toEqual(fields);
  expect(accountFieldsOf(changes, true)).toEqual(fieldsKeepingTheme);
});

// `changesUser` looks for the field's name and ignores its value, so clearing a listed field with
// an empty string counts too.
test('only changes that the user’s record shows call for reading it again', () => {
  expect(changesUser({ avatar_mode: 'HERO' })).toBe(true);
  expect(changesUser({ font_color: '#131415' })).toBe(false);
});

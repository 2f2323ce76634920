/*
 * Handles the request that edits an account's page and profile. The body is first checked as a
 * whole against strict schemas, and only then are its snake_case fields translated to the names of
 * the stored page. The changes are applied in layers, from general to specific: the styles of a
 * theme, the default background, the fields that were given, and last the pixel token. Later
 * layers overwrite earlier ones, so their order is part of the behaviour.
 */
import * as v from 'valibot';
import type { Call } from '../../base/call.ts';
import type { Account } from '../../base/people.ts';
import { invalid } from '../../base/refusal.ts';
import { BACKGROUND_STYLES, BUTTON_STYLES, FONT_STYLES, THEME_KEYS } from '../appearance/options.ts';
import { CUSTOM_THEME } from '../appearance/themes.ts';
import { themeStyles } from '../appearance/themeStyles.ts';
import { pageOf, type Page } from './page.ts';

const CAUSES = [
  'BLM',
  'DONATION',
  'ANTIWAR',
  'TURKEY_SYRIA_EARTHQUAKE',
  'PRIDE_2023',
  'VOTER_REGISTRATION',
  'WORLD_MENTAL_HEALTH_DAY',
  'LA_FIRES',
] as const;
const WARNINGS = ['eighteenPlus', 'generic', 'moderated', 'twentyFivePlus', 'twentyOnePlus'] as const;

/**
 * Length is counted in UTF-16 units, as by `String.length`, so many emoji take two of the allowed
 * characters.
 */
const upTo = (length: number) => v.pipe(v.string(), v.maxLength(length, `At most ${length} characters`));
const matching = (pattern: RegExp, message: string) => v.pipe(v.string(), v.regex(pattern, message));
const oneOf = (allowed: Set<string>) =>
  v.pipe(
    v.string(),
    v.check((value) => allowed.has(value), 'Unknown value'),
  );
/**
 * The empty string passes too, as it does for `webUrl`. `#abc` and `#A1B2C3` are accepted, `#abcd`
 * is not.
 */
const colour = matching(/^(#([\da-f]{3}|[\da-f]{6}))?$/i, 'No colour such as #FFFFFF');
const webUrl = matching(/^(https?:\/\/\S+)?$/, 'No web address');

export const PageTitle = upTo(30);
export const Bio = upTo(80);

/** The account's fields, named as in the request body. */
const AccountFields = v.partial(
  v.strictObject({
    meta_title: upTo(255),
    meta_description: upTo(255),
    donations_active: v.boolean(),
    cause_banner: v.picklist(CAUSES),
    content_warning: v.nullable(v.picklist(WARNINGS)),
    facebook_pixel_id: matching(/^\d*$/, 'A pixel id has digits only'),
    google_analytics_id: matching(/^((UA|ua)-\d{4,9}-\d{1,4})?$/, 'No id such as UA-000000-1'),
    utm_active: v.boolean(),
    utm_medium: v.string(),
    utm_source: v.string(),
    colourway: oneOf(THEME_KEYS),
    avatar_mode: v.picklist(['CIRCLE_SMALL', 'CIRCLE_MEDIUM', 'HERO']),
    background_style: oneOf(BACKGROUND_STYLES),
    background_color: colour,
    background_image: v.nullable(webUrl),
    background_hero_color: colour,
    luminance: v.picklist(['dark', 'light', '']),
    button_style: oneOf(BUTTON_STYLES),
    button_color: colour,
    button_text_color: colour,
    shadow_color: colour,
    font_style: oneOf(FONT_STYLES),
    font_color: colour,
    white_label: v.picklist([0, 1]),
    page_title: PageTitle,
    description: Bio,
    custom_avatar: webUrl,
  }),
);
type AccountFields = v.InferOutput<typeof AccountFields>;

/**
 * `account` defaults to an empty object, so a body with nothing but a token is valid. Unknown keys
 * are refused on both levels.
 */
const AccountUpdate = v.strictObject({
  account: v.optional(AccountFields, {}),
  facebook_pixel_token: v.optional(v.string()),
});

/** PUT /account/:id. Applies the given fields atomically: if one is invalid, none is changed. */
export function updateAccount(call: Call): void {
  const account = call.ownAccount(Number(call.params.id));
  const update = v.safeParse(AccountUpdate, call.body);
  // Nothing has been assigned up to here. A check that can fail belongs above the first
  // `Object.assign`, or a refused request would leave half its changes behind.
  if (!update.success) throw invalid(reasonsOf(update.issues));
  const { account: fields, facebook_pixel_token: token } = update.output;
  const page = pageOf(call, account);
  // A preset brings its own styles, and fields sent along with it still win below. The custom
  // theme brings none, so the page keeps the styles it has.
  if (fields.colourway !== undefined && fields.colourway !== CUSTOM_THEME)
    Object.assign(page, themeStyles(fields.colourway));
  if (fields.background_style === 'default') {
    const { backgroundColor, luminance } = themeStyles(page.baseTheme);
    Object.assign(page, { backgroundColor, luminance });
  }
  Object.assign(page, changesOf(fields, page));
  setTitleAndBio(account, fields);
  // Has to come last, because it reads the pixel id just stored and overrules the reset in
  // `changesOf`: id `77` sent together with a token ends as true. A token without a pixel id
  // counts as none. Only this flag is kept here, not the token.
  if (token !== undefined) page.hasFacebookToken = !['', 'expired'].includes(token) && page.facebookPixelId !== '';
}

/**
 * Names each reason by the last part of its path: `account.page_title` becomes `page_title`, and
 * an issue without a path becomes `body`. If a field has several issues, the last one stays.
 */
const reasonsOf = (issues: v.BaseIssue<unknown>[]) =>
  Object.fromEntries(issues.map((issue) => [v.getDotPath(issue)?.split('.').at(-1) ?? 'body', issue.message]));

/**
 * These two live on the account, not on the page. An empty string replaces the old text; only a
 * missing field keeps it.
 */
function setTitleAndBio(account: Account, { page_title: title, description }: AccountFields): void {
  account.pageTitle = title ?? account.pageTitle;
  account.description = description ?? account.description;
}

function changesOf(fields: AccountFields, page: Page): Partial<Page> {
  const changed: Partial<Page> = {
    metaTitle: fields.meta_title,
    metaDescription: fields.meta_description,
    donationsActive: fields.donations_active,
    causeBanner: fields.cause_banner,
    contentWarning: fields.content_warning,
    facebookPixelId: fields.facebook_pixel_id,
    // Changing the pixel id invalidates its token.
    hasFacebookToken:
      fields.facebook_pixel_id === undefined || fields.facebook_pixel_id === page.facebookPixelId ? undefined : false,
    googleAnalyticsId: fields.google_analytics_id,
    utmActive: fields.utm_active,
    utmMedium: fields.utm_medium,
    utmSource: fields.utm_source,
    theme: fields.colourway,
    avatarMode: fields.avatar_mode,
    backgroundStyle: fields.background_style,
    backgroundColor: fields.background_color,
    backgroundImage: fields.background_image,
    backgroundHeroColor: fields.background_hero_color,
    luminance: fields.luminance,
    buttonStyle: fields.button_style,
    buttonColor: fields.button_color,
    buttonTextColor: fields.button_text_color,
    shadowColor: fields.shadow_color,
    fontStyle: fields.font_style,
    fontColor: fields.font_color,
    isLogoVisible: fields.white_label === undefined ? undefined : fields.white_label === 0,
    picture: fields.custom_avatar,
  };
  // `Object.assign` would copy `undefined` over stored values, so fields that weren't sent are
  // dropped. `null` and the empty string stay, which is how a content warning or a colour is
  // cleared.
  return Object.fromEntries(Object.entries(changed).filter(([, value]) => value !== undefined));
}

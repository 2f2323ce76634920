import type { ApolloCache } from '@apollo/client';
import type { ContentWarningType } from '@/api/generated/enumerations';
import { GetSettingsDocument } from '@/api/generated/operations';
import type { GetSettingsQuery } from '@/api/generated/types';
import { isSame } from '@/modules/common';

/** The selected account's page settings. */
export type PageSettings = NonNullable<NonNullable<GetSettingsQuery['settings']>['selectedAccount']>;

/** The account fields that the settings screens write. */
export type SettingsFields = {
  meta_title?: string;
  meta_description?: string;
  donations_active?: boolean;
  cause_banner?: string;
  /** Null for none. */
  content_warning?: ContentWarningType | null;
  facebook_pixel_id?: string;
  google_analytics_id?: string;
  utm_active?: boolean;
  utm_medium?: string;
  utm_source?: string;
};

/** The settings as they read once the service has accepted the fields. It may store an emptied text as null. */
function withFields(settings: PageSettings, fields: SettingsFields): PageSettings {
  const { donations_active, cause_banner, content_warning, facebook_pixel_id, google_analytics_id, ...others } = fields;
  const { meta_title, meta_description, utm_active, utm_medium, utm_source, ...unread } = others;
  return {
    ...settings,
    // The compiler refuses a field that isn't read above: a request for it that got lost would count as saved.
    ...(unread satisfies Record<string, never>),
    donationsActive: donations_active ?? settings.donationsActive,
    causeBanner: cause_banner ?? settings.causeBanner,
    contentWarning: content_warning === undefined ? settings.contentWarning : content_warning,
    facebookPixelId: facebook_pixel_id ?? settings.facebookPixelId ?? '',
    googleAnalyticsId: google_analytics_id ?? settings.googleAnalyticsId ?? '',
    pageMeta: {
      __typename: 'PageMeta',
      title: meta_title ?? settings.pageMeta?.title ?? '',
      description: meta_description ?? settings.pageMeta?.description ?? '',
    },
    utmParameter: {
      __typename: 'UtmParameter',
      isActive: utm_active ?? settings.utmParameter?.isActive ?? null,
      medium: utm_medium ?? settings.utmParameter?.medium ?? '',
      source: utm_source ?? settings.utmParameter?.source ?? '',
    },
  };
}

/** Does nothing if the settings aren't cached. */
export function changeSettings(cache: ApolloCache, fields: SettingsFields): void {
  cache.updateQuery({ query: GetSettingsDocument }, (response) => {
    const user = response?.settings;
    if (!user?.selectedAccount) return undefined;
    return { settings: { ...user, selectedAccount: withFields(user.selectedAccount, fields) } };
  });
}

/** What a support banner without a cause stands for. */
export const DEFAULT_CAUSE = 'BLM';

const hasUtmFields = (fields: SettingsFields) =>
  'utm_active' in fields || 'utm_medium' in fields || 'utm_source' in fields;

/** Whether `withStoredFields` adds something. */
export const carriesOthers = (fields: SettingsFields): boolean => 'donations_active' in fields || hasUtmFields(fields);

/**
 * The service stores the banner's switch with its cause, and the UTM fields together, so a change of one carries the
 * others. Read them right before sending, when the cache holds the outcome of earlier changes.
 */
export function withStoredFields(cache: ApolloCache, fields: SettingsFields): SettingsFields {
  const stored = cache.readQuery({ query: GetSettingsDocument })?.settings?.selectedAccount;
  const hasUtm = hasUtmFields(fields);
  return {
    ...('donations_active' in fields && { cause_banner: stored?.causeBanner ?? DEFAULT_CAUSE }),
    ...(hasUtm && {
      utm_active: stored?.utmParameter?.isActive ?? false,
      utm_medium: stored?.utmParameter?.medium ?? '',
      utm_source: stored?.utmParameter?.source ?? '',
    }),
    ...fields,
  };
}

/** Whether the service has accepted the fields, going by the settings as they were last read from it. */
export function areFieldsStored(cache: ApolloCache, fields: SettingsFields): boolean {
  const settings = cache.readQuery({ query: GetSettingsDocument })?.settings?.selectedAccount;
  return settings ? isSame(withFields(settings, {}), withFields(settings, fields)) : false;
}

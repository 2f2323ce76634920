import { isEmail } from '@/core/isEmail';
import { isWebUrl } from '@/core/urls';
import { i18nInstance } from '@/i18n/language';

const { t } = i18nInstance;

export type HandleType = 'AIRCHAT' | 'INSTAGRAM' | 'THREADS' | 'TIKTOK' | 'X';
export type PhoneType = 'PHONE' | 'WHATSAPP';

type DomainEntry = { url: string; domain: string };

type SpecialUrl = {
  value: string;
  /** The platform's name, for the message. */
  label: string;
  /** Without their suffix, such as "facebook". */
  domains: readonly string[];
  /** Whether each creator has a subdomain. */
  hasSubdomain?: boolean;
};

/** Checks of what the creator entered for a social icon. They return the message to show, or undefined. */
export const SocialUrlValidations = {
  validateEmail: (value: string): string | undefined =>
    isEmail(value) ? undefined : t('Settings:socialLinkScreen.error.EMAIL_ADDRESS'),

  /** The service takes the handle from the text, so it may be part of a URL. */
  validateHandler: (value: string, type: HandleType): string | undefined =>
    value === '' || /@\w/.test(value) ? undefined : t(`Settings:socialLinkScreen.error.${type}`),

  validatePhoneNumber: (value: string, type: PhoneType): string | undefined =>
    value === '' || /^\+[1-9]\d{3,14}$/.test(value) ? undefined : t(`Settings:socialLinkScreen.error.${type}`),

  validateUrl: (value: string): string | undefined =>
    isWebUrl(value) ? undefined : t('Settings:socialLinkScreen.error.socialUrl'),

  validateSpecialUrl({ value, label, domains, hasSubdomain = false }: SpecialUrl): string | undefined {
    if (value === '') return t('Settings:socialLinkScreen.error.platformUrl.missing');
    if (!isWebUrl(value)) return t('Settings:socialLinkScreen.error.platformUrl.invalid');
    const isOnDomain = hasSubdomain ? domainHasCustomSubdomain : domainHasSubdomain;
    return domains.some((domain) => isOnDomain({ url: value, domain }))
      ? undefined
      : t('Settings:socialLinkScreen.error.platformUrl.otherSite', { platform: label });
  },
};

// Deliberately loose, with dots that match any character: this only catches mistakes, and the service decides.
const suffix = '.(com|org|net|co|gov|tv|be|me|app|mk|group|es|ca|cl|de|dog|gg|al|social|cloud|chat)';
const countrySuffix = '(.(ca|cn|fr|ch|au|in|de|jp|nl|uk|mx|no|ru|br|se|es|kr))?';
const scheme = '^(https?://)?(www\\.)?';

/** Whether a URL leads to a page on a platform's domain, with or without "www". */
const domainHasSubdomain = ({ url, domain }: DomainEntry): boolean =>
  new RegExp(`${scheme}${domain}${suffix}${countrySuffix}/[-a-z0-9@:%._$£+~#=]+`, 'i').test(url);

/** Whether a URL leads to a subdomain of a platform's domain. "www" counts as one. */
const domainHasCustomSubdomain = ({ url, domain }: DomainEntry): boolean =>
  new RegExp(`${scheme}[a-z0-9-]*.${domain}${suffix}${countrySuffix}`, 'i').test(url);

import { SocialIntegrationType } from '@/api/generated/enumerations';
import { Environment } from '@/core/settings/Environment';

/** The platforms that a creator can connect in the app, by their name in the service's URLs. */
const platformsInUrls: Partial<Record<SocialIntegrationType, string>> = {
  [SocialIntegrationType.Instagram]: 'instagram',
  [SocialIntegrationType.InstagramBusiness]: 'instagram-business',
  [SocialIntegrationType.Tiktok]: 'tiktok',
};

export type Connection = {
  type: SocialIntegrationType;
  /** Where the creator signs in to the platform. */
  startUrl: string;
  /** Where the platform sends the creator afterwards. */
  returnUrl: string;
};

export function connectionOf(type: SocialIntegrationType): Connection | undefined {
  const platform = platformsInUrls[type];
  if (!platform) return undefined;
  const site = `${Environment.PROFILE_ENDPOINT}/api/${platform}`;
  return { type, startUrl: `${site}/redirectAuth`, returnUrl: `${site}/connect/auth0` };
}

/** The authorization code, if the platform has sent the creator back with one. */
export function readCode(url: string, { returnUrl }: Connection): string | undefined {
  if (!url.startsWith(returnUrl)) return undefined;
  const [, query = ''] = url.replace(/#.*$/s, '').split('?', 2);
  const code = query.split('&').find((parameter) => parameter.startsWith('code='));
  return code?.slice('code='.length) || undefined;
}

import { SocialIntegrationStatus, SocialIntegrationType } from '@/api/generated/enumerations';
import { toTitleCase } from '@/core/toTitleCase';
import { i18nInstance } from '@/i18n/language';
import { Colors } from '@/theme/Colors';

type Status = SocialIntegrationStatus | null | undefined;

const instagram = { logo: 'instagram', title: 'instagramTitle' } as const;
const tikTok = { logo: 'tiktok', title: 'tiktokTitle' } as const;

const kinds = {
  // Instagram accounts for business can be connected through Facebook.
  [SocialIntegrationType.Facebook]: instagram,
  [SocialIntegrationType.Instagram]: instagram,
  [SocialIntegrationType.InstagramBusiness]: { ...instagram, title: 'instagramBusinessTitle' },
  [SocialIntegrationType.Tiktok]: tikTok,
  [SocialIntegrationType.TiktokBusiness]: tikTok,
} as const;

/** What a card shows of a connected account, other than its name. */
export function createIntegrationInfoViewModel(authType: SocialIntegrationType, status: Status) {
  const { t } = i18nInstance;
  const statusColor = statusColorOf(status);
  // The service may know types that this version of the app doesn't.
  if (!Object.hasOwn(kinds, authType)) {
    const name = toTitleCase(authType);
    return { logo: name, title: name, platform: name, statusColor };
  }
  const { logo, title } = kinds[authType];
  return {
    logo,
    title: t(`SocialIntegration:infoCard.${title}`),
    platform: t(`SocialIntegration:types.${authType}`),
    statusColor,
  };
}

function statusColorOf(status: Status): string {
  if (status === SocialIntegrationStatus.Healthy) return Colors.Green;
  return status === SocialIntegrationStatus.Expiring ? Colors.Yellow : Colors.Rose;
}

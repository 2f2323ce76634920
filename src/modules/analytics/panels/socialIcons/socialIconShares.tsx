/*
 * Turns social icons into pie entries and list rows, in the order of the response. Both take their
 * title from titleOf, but they count differently: the pie leaves out profile clicks, while the
 * list and its rate include them.
 */
import type { ReactElement } from 'react';
import type { GetAccountSocialIconsAnalyticsQuery } from '@/api/generated/types';
import type { Lookup } from '@/i18n/translate';
import { PlatformIcon } from '@/modules/appearance/shared/socialIcons/PlatformIcon';
import { Icon } from '@/modules/common';
import { getPercent } from '../../shared/getPercent';
import { countField, rateField, totalOf, type ListRow, type PieEntry } from '../shares/shares';
import { mapSocialName } from './mapSocialName';
import { socialIconMap } from './socialIconMap';

type Socials = NonNullable<NonNullable<GetAccountSocialIconsAnalyticsQuery['getAccountAnalytics']>['socials']>;
type SocialIcon = NonNullable<Socials['socials']>[number];

const titleOf = ({ name }: SocialIcon): string => mapSocialName(name ?? '');

/** Without the clicks that led to the profile. */
export const socialIconPie = (socialIcons: readonly SocialIcon[]): PieEntry[] =>
  socialIcons.map((socialIcon) => {
    // Subtracting happens only if there is a total: 12 clicks with 2 to the profile give 10, but a
    // missing total stays 0 instead of going below it.
    const total = totalOf(socialIcon.clicks);
    return { label: titleOf(socialIcon), value: total && total - (socialIcon.clicks?.profile ?? 0) };
  });

export const socialIconRows = (socialIcons: readonly SocialIcon[], t: Lookup['t']): ListRow[] =>
  socialIcons.map((socialIcon) => {
    const { name, views, clicks } = socialIcon;
    // Clicks to the profile count here, so 12 clicks on 48 views give 25%.
    const rate = getPercent({ numerator: clicks?.total, denominator: views?.total });
    return {
      title: titleOf(socialIcon),
      icon: iconOf(name),
      fields: [countField(clicks, t('Analytics:list.clicks')), rateField(rate, t)],
    };
  });

function iconOf(name: string | null): ReactElement | undefined {
  // An empty name is treated like a missing one.
  if (!name) return <Icon name="link" />;
  // For an unknown platform this is undefined, and so is the icon. The row then has a blank mark
  // if others have one.
  const platform = socialIconMap.get(name);
  return platform && <PlatformIcon platform={platform} />;
}

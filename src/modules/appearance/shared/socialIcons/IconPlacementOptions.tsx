/*
 * Shows the two placements as a list and hands a new choice to `moveIcons`. Choosing the current
 * placement again does nothing.
 */
import { SocialLinksPosition } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { OptionList } from '@/modules/common';
import { useSocialIconChanges } from './useSocialIconChanges';

/** Whether the icons are above or below the links of the page. */
export function IconPlacementOptions({ placement, label }: { placement: SocialLinksPosition; label: string }) {
  const { t } = useTranslation();
  const { moveIcons } = useSocialIconChanges();
  return (
    <OptionList
      label={label}
      options={positions.map((value) => ({
        value,
        label: t(`Settings:socialLinkScreen.socialLinksPositionLabel.${value}`),
      }))}
      selected={placement}
      onSelect={(chosen) => void (chosen !== placement && moveIcons(chosen))}
    />
  );
}

/**
 * The order here is the order on screen. Each value is also part of a translation key, so another
 * placement needs its own label text.
 */
const positions = [SocialLinksPosition.Top, SocialLinksPosition.Bottom];

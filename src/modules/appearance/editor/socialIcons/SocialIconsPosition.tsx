/*
 * Shows a heading and the options for where the icons stand on the page. It takes a position that
 * is known, so the caller leaves it out while that is null.
 */
import { StyleSheet, View } from 'react-native';
import type { SocialLinksPosition } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { Spacing } from '@/theme/Sizes';
import { IconPlacementOptions } from '../../shared/socialIcons/IconPlacementOptions';
import { SectionHeading } from './SectionHeading';

export function SocialIconsPosition({ position }: { position: SocialLinksPosition }) {
  const { t } = useTranslation();
  // Serves as the visible heading and as the label of the options, so the two can't drift apart.
  const title = t('Profile:profileStage.socialIcons.positionHeading');
  return (
    <View style={styles.section}>
      <SectionHeading title={title} subTitle={t('Profile:profileStage.socialIcons.positionSubHeading')} />
      <IconPlacementOptions placement={position} label={title} />
    </View>
  );
}

// The options bring space of their own.
const styles = StyleSheet.create({ section: { gap: Spacing.SM } });

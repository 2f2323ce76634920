/*
 * Shows a heading and, below it, the choice of where the social icons stand, and springs in when
 * it mounts. It keeps no state and takes no callback: `placement` comes from the caller, and
 * `IconPlacementOptions` deals with a change itself.
 */
import { Text } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';
import type { SocialLinksPosition } from '@/api/generated/enumerations';
import { useTranslation } from '@/i18n/useTranslation';
import { IconPlacementOptions } from '@/modules/appearance/shared/socialIcons/IconPlacementOptions';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function IconPlacement({ placement }: { placement: SocialLinksPosition }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Serves as heading and as label of the options, so the two can't differ.
  const title = t('Settings:socialLinkScreen.placementLabel');
  return (
    <Animated.View entering={FadeInUp.springify()}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <IconPlacementOptions placement={placement} label={title} />
    </Animated.View>
  );
}

const themedStyles = ThemedStyleSheet.create({ title: { ...ThemedFonts.SubH1, marginVertical: Spacing.SM } });

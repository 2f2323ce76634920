/*
 * Shows a bordered row below the catalogue that opens the marketplace's address through `Linking`.
 * It has the role of a link, since it adds nothing and leads elsewhere.
 */
import { Text } from 'react-native';
import { appLinks } from '@/core/settings/appLinks';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, PressableHighlight } from '@/modules/common';
import { Linking } from '@/services/Linking';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

/**
 * Kept outside the component and free of hooks, so that `LinkGroupSlider` can call it for its
 * group tiles and both open the same address.
 */
export const openMarketplace = (): void => Linking.openURL(appLinks.CORVESSA_MARKETPLACE);

export function BrowseMarketPlaceButton() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <PressableHighlight role="link" onPress={openMarketplace} style={styles.button}>
      <Icon name="puzzle" size={20} />
      <Text style={styles.title}>{t('AddNewLink:marketplaceLink')}</Text>
      <Icon name="arrowRight" size={20} color={ThemedColors.iconInactive} />
    </PressableHighlight>
  );
}

/**
 * The title's `flex: 1` pushes the arrow to the far edge, and `overflow` clips the press highlight
 * to the rounded corners.
 */
const themedStyles = ThemedStyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SMD,
    marginHorizontal: Spacing.MD,
    padding: Spacing.MD,
    borderRadius: BorderRadiuses.MD,
    borderWidth: 1,
    borderColor: ThemedColors.buttonSecondaryBorder,
    overflow: 'hidden',
  },
  title: { ...ThemedFonts.SubH2, flex: 1 },
});

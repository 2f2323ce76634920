/*
 * A card with one toggle that hides the logo. The stored value says whether the logo is visible
 * and the toggle says whether it is hidden, so the value is turned round on its way in and again
 * on its way out.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { RowWithToggle, useChoice } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useAppearanceValue } from '../useAppearanceValue';

export function HideCorvessaLogo() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { value: isLogoVisible, save } = useAppearanceValue('isLogoVisible');
  const { value: isHidden, choose } = useChoice({
    saved: !isLogoVisible,
    hasOwnQueue: true,
    // Switching the toggle on gives `hides` as true: `isLogoVisible` is saved as false, while the
    // event reports the toggle's own position, true.
    save: (hides) =>
      save(!hides, {
        appearanceFeature: 'corvessa_logo_toggle',
        appearanceAttributePrimary: 'toggle',
        appearanceAttributeToggle: hides,
      }),
  });
  return (
    <View style={styles.card}>
      <RowWithToggle text={t('Profile:profileStage.hideCorvessaLogo')} checked={isHidden} onPress={choose} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  card: {
    marginHorizontal: Spacing.MD,
    padding: Spacing.L,
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.background,
  },
});

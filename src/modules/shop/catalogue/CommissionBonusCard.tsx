/*
 * Shows a picture, the bonus text and a close button in one row. Two conditions must hold:
 * useCommissionBonus returns a bonus, which is itself the title, and the hint hasn't been
 * dismissed. The close button calls the hint's `dismiss`, after which the card renders nothing.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { CloseButton } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { hints } from '../shared/hints';
import { ShopIllustration } from '../shared/illustrations/ShopIllustration';
import { useCommissionBonus } from '../shared/useCommissionBonus';
import { useHint } from '../shared/useHint';

/** Says that commissions are multiplied at the moment. Once dismissed, it stays away until the next start. */
export function CommissionBonusCard() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const bonus = useCommissionBonus();
  // The dismissal belongs to the hint and not to this component, so a card closed on the add
  // screen is gone from the Shop tab too.
  const { isVisible, dismiss } = useHint(hints.commissionBonus);
  if (!isVisible || !bonus) return null;
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <ShopIllustration name="commissionBonus" />
      </View>
      <View style={styles.texts}>
        <Text style={styles.title}>{bonus}</Text>
        <Text style={styles.text}>{t('CommissionBonus:keepAdding')}</Text>
      </View>
      <CloseButton
        iconSize={16}
        color={ThemedColors.iconOnLightBackground}
        onPress={dismiss}
        wrapperStyles={styles.close}
      />
    </View>
  );
}

/**
 * The close button is positioned absolutely and takes no room in the row, so the title's right
 * margin keeps the text clear of it. The picture's height follows from its width: 39 wide gives 39
 * / 0.78 = 50 high.
 */
const themedStyles = ThemedStyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: Spacing.SMD,
    marginTop: Spacing.MD,
    marginHorizontal: Spacing.MD,
    padding: Spacing.SMD,
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.alertNeutralContainer,
  },
  picture: { alignSelf: 'center', width: '15%', aspectRatio: 0.78 },
  texts: { flex: 1, justifyContent: 'center', gap: Spacing.XS },
  title: { ...ThemedFonts.SubH2, marginRight: Spacing.L, color: ThemedColors.textOnContainer },
  text: { ...ThemedFonts.Micro, color: ThemedColors.textOnContainer },
  close: { position: 'absolute', top: 0, right: 0, backgroundColor: 'transparent' },
});

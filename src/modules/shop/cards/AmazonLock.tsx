import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { DisabledSwitchIcon } from '../amazon/DisabledSwitchIcon';

/** Takes the place of the switch of a product that the shop can't show yet. */
export function AmazonLock() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <>
      <View style={styles.bubble}>
        <Text style={styles.text}>{t('Shop:amazonOnboarding.alertBubble')}</Text>
        <View style={styles.tail} />
      </View>
      {/* Keeps a tap on the switch from opening the product. */}
      <Pressable accessible={false} tabIndex={-1} style={styles.lock}>
        <DisabledSwitchIcon size="extra-small" />
      </Pressable>
    </>
  );
}

const tailSize = 10;

const themedStyles = ThemedStyleSheet.create({
  bubble: {
    flex: 1,
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.XS,
    borderRadius: BorderRadiuses.SM,
    backgroundColor: ThemedColors.alertNeutralContainer,
  },
  text: { ...ThemedFonts.Micro, color: ThemedColors.textOnContainer, textAlign: 'center' },
  tail: {
    position: 'absolute',
    top: '50%',
    right: -tailSize / 2,
    width: tailSize,
    height: tailSize,
    marginTop: -tailSize / 2,
    backgroundColor: ThemedColors.alertNeutralContainer,
    transform: [{ rotate: '45deg' }],
  },
  // The scaled switch leaves some of its own width empty.
  lock: { marginLeft: -Spacing.SM },
});

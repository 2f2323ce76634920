/*
 * Shows a tooltip that aims at the header's share button and holds a title, a text, a button and a
 * picture. The hint's own visibility, the focus of the tab and the bottom sheet store decide
 * together whether it asks for a turn, and the answer to that decides whether it shows. The
 * overlay and the button inside share one dismiss, so both ways of closing end the hint.
 */
import { useIsFocused } from '@react-navigation/native';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, TooltipOverlay } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { hints } from '../shared/hints';
import { ShopIllustration } from '../shared/illustrations/ShopIllustration';
import { shopShareButton } from '../shared/ShopHeaderButtons';
import { useHint, useHintTurn } from '../shared/useHint';
import { useShopBottomSheetStore } from '../stores/ShopBottomSheetStore';

/** Points once at the share button of the tab's header. */
export function ShareTooltip() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { isVisible, dismiss } = useHint(hints.shareButton);
  // The shop may finish loading after the creator has gone to another tab.
  const isFocused = useIsFocused();
  const isSheetOpen = useShopBottomSheetStore(({ currentScreen }) => currentScreen !== null);
  // An open sheet or a lost focus only withdraws the request and doesn't dismiss the hint, so it
  // can still come once the sheet has closed or the tab is back.
  const isShown = useHintTurn(isVisible && isFocused && !isSheetOpen);
  return (
    <TooltipOverlay
      targetView={shopShareButton}
      tooltipContentStyle="no-padding"
      tipColor={ThemedColors.backgroundOnboarding}
      isTooltipShown={isShown}
      onOverlayDismiss={dismiss}
    >
      <View style={styles.message}>
        <Text role="heading" style={styles.title}>
          {t('Shop:shareTooltip.title')}
        </Text>
        <Text style={styles.description}>{t('Shop:shareTooltip.description')}</Text>
        <Button title={t('Shop:shareTooltip.button')} onPress={dismiss} />
      </View>
      <View style={styles.picture}>
        <View style={styles.square}>
          <ShopIllustration name="shareShop" />
        </View>
      </View>
    </TooltipOverlay>
  );
}

/**
 * The square takes 70% of the picture's width and its height follows: in a picture 120 wide it is
 * 84 by 84. The picture's background is also the colour of the tip, so change both together.
 */
const themedStyles = ThemedStyleSheet.create({
  message: { flex: 7, gap: Spacing.SM, padding: Spacing.MD, backgroundColor: ThemedColors.selectionDefaultFill },
  title: ThemedFonts.SubH1,
  description: { ...ThemedFonts.P2, maxWidth: 200, marginBottom: Spacing.SM, color: ThemedColors.textSecondary },
  picture: {
    flex: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemedColors.backgroundOnboarding,
  },
  square: { width: '70%', aspectRatio: 1 },
});

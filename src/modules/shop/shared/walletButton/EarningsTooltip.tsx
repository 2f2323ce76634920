/*
 * Wraps a tooltip around a button that the caller owns, and decides when it may appear. Two hints
 * feed that decision: the tooltip's own, which is dismissed by its close button or by its overlay,
 * and the share button's, which is only read here. Their state is joined with the focus of the tab
 * into one condition, and useHintTurn then settles whether the overlay is shown.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { CloseButton, Icon, TooltipOverlay } from '@/modules/common';
import { Colors } from '@/theme/Colors';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { hints } from '../hints';
import { useHint, useHintTurn } from '../useHint';

type Props = {
  walletButton: ComponentProps<typeof TooltipOverlay>['targetView'];
  followsShareHint: boolean;
};

/** Points once at the wallet button, in whichever tab shows one first. */
export function EarningsTooltip({ walletButton, followsShareHint }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { isVisible, dismiss } = useHint(hints.earnings);
  const shareHint = useHint(hints.shareButton);
  // A share hint that isn't known yet doesn't count as done, so this tooltip can't slip in ahead
  // of it.
  const isShareHintDone = shareHint.isKnown && !shareHint.isVisible;
  // Each tab that has been opened keeps its button.
  const isFocused = useIsFocused();
  // With followsShareHint false, the share hint plays no part. With it true, a focused tab and a
  // share hint still visible give false, and dismissing that hint turns the condition true.
  const isShown = useHintTurn(isVisible && isFocused && (isShareHintDone || !followsShareHint));
  return (
    <TooltipOverlay
      targetView={walletButton}
      tipColor={ThemedColors.neutral}
      isTooltipShown={isShown}
      onOverlayDismiss={dismiss}
    >
      <View style={styles.row}>
        <Icon name="banknote" color={color} />
        <View style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {t('Shop:headers.earningsTooltipTitle')}
          </Text>
          <Text style={styles.subtitle}>{t('Shop:headers.earningsTooltipSubtitle')}</Text>
        </View>
        <CloseButton iconSize={16} color={color} onPress={dismiss} wrapperStyles={styles.close} />
      </View>
    </TooltipOverlay>
  );
}

/**
 * The styles below read this while the module loads, so it must stay above them. The component
 * reads it only when it renders.
 */
const color = ThemedColors.textOnLightContainer;

const themedStyles = ThemedStyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: Spacing.SMD, padding: Spacing.SM },
  texts: { flex: 1, gap: Spacing.XS },
  title: { ...ThemedFonts.SubH1, color },
  subtitle: { ...ThemedFonts.P2, color },
  close: { margin: -Spacing.SM, backgroundColor: Colors.Transparent },
});

/*
 * Turns the total from useTotalEarnings into an outlined button that navigates to the wallet, or
 * renders nothing while there is nothing to say. The tooltip gets the button's ref as its target
 * and is rendered beside it, so the two appear and disappear together.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useRef, type ComponentRef } from 'react';
import type { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/modules/common';
import { useTotalEarnings } from '@/modules/earnings/shared/useTotalEarnings';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { EarningsTooltip } from './EarningsTooltip';

type Props = {
  /** Whether the tab points at its share button first. */
  followsShareHint: boolean;
};

/** Shows what the selected account has earned, and opens its wallet. */
export default function ShopHeaderWalletButton({ followsShareHint }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // The tab's own navigation selects the Earnings tab, in the layout that has one.
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  // The tooltip receives this ref object rather than the view, which is set only once the button
  // has mounted.
  const button = useRef<ComponentRef<typeof View>>(null);
  const { isKnown, hasFailed, currency, text: balance } = useTotalEarnings();
  // A failure still leaves a way to the wallet, under a plain label. With a balance of "$12.00"
  // that is the title, and the accessible name puts the wallet's title in front: "Earnings:
  // $12.00".
  const title = hasFailed ? t('Global:earnings') : balance;

  // Stands below the hooks, which have to run on each render. An empty balance is treated like an
  // unknown one, so no button without a label appears.
  if (!isKnown || !title) return null;
  return (
    <Animated.View entering={FadeIn}>
      <Button
        ref={button}
        type="outline"
        title={title}
        aria-label={hasFailed ? title : `${t('Settings:walletScreen.title')}: ${title}`}
        extraInteractionFeatures={{ id: 'shopHeaderWalletButton', balance: title, currency }}
        onPress={() => navigate(RootRoutes.Wallet)}
        containerStyles={styles.button}
        titleStyles={styles.title}
      />
      <EarningsTooltip walletButton={button} followsShareHint={followsShareHint} />
    </Animated.View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  // The look of the buttons beside it.
  button: {
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: Spacing.SMD,
    borderRadius: BorderRadiuses.ML,
    borderColor: ThemedColors.border,
  },
  title: ThemedFonts.Button2,
});

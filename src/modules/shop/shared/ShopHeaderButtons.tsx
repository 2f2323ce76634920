import { createRef, type ComponentRef } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Icon, lazyScreen, ShareButton } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { AfterLinks } from './AfterLinks';
import { useShouldShowWallet } from './useShouldShowWallet';

const ShopHeaderWalletButton = lazyScreen(() => import('./walletButton/ShopHeaderWalletButton'), { isOptional: true });

type Props = {
  /** For the Links tab. */
  onlyShowWallet?: boolean;
};

/** The share button of the Shop tab. Its hint renders with the tab, so that this header stays light for the start. */
export const shopShareButton = createRef<ComponentRef<typeof View>>();

/** The buttons on the right of the Shop tab's header. */
export function ShopHeaderButtons({ onlyShowWallet = false }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const hasWallet = useShouldShowWallet();
  const walletButton = hasWallet && <ShopHeaderWalletButton followsShareHint={!onlyShowWallet} />;
  if (onlyShowWallet) return <AfterLinks>{walletButton}</AfterLinks>;
  return (
    <Animated.View entering={FadeIn} style={styles.row}>
      {walletButton}
      <Button
        type="outline"
        aria-label={t('Settings:shopScreen.screenTitle')}
        Icon={SettingsIcon}
        removeSpacing
        extraInteractionFeatures={{ id: 'shopHeaderSettingsButton' }}
        onPress={() => navigateTo(RootRoutes.ShopSettings)}
        containerStyles={styles.settings}
      />
      <View ref={shopShareButton} collapsable={false}>
        <ShareButton />
      </View>
    </Animated.View>
  );
}

const SettingsIcon = () => <Icon name="settings" size={20} />;

const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.XS },
  // The look of the share button beside it.
  settings: {
    width: 40,
    height: 40,
    padding: 0,
    borderRadius: BorderRadiuses.ML,
    borderColor: ThemedColors.border,
  },
});

import { useWindowDimensions, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, Anchor, SkeletonLoader } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { BalanceCard } from './BalanceCard';
import { useBalance } from './useBalance';
import { useRecedingStyle } from './useRecedingStyle';

/** That of a bank card. */
const CARD_ASPECT_RATIO = 1.59;

/** The balance, or what stands for it while it loads or has failed. It recedes as the list scrolls over it. */
export function Balance() {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const height = (useWindowDimensions().width - Spacing.LG) / CARD_ASPECT_RATIO;
  const { load, ...figures } = useBalance();
  const receding = useRecedingStyle(height);

  if (load.isLoading) return <SkeletonLoader height={height} containerStyles={styles.placeholder} />;
  if (load.hasFailed)
    return (
      <View style={styles.place}>
        <Alert type="error" title={t('Wallet:error.title')} message={t('Wallet:error.description')}>
          <Anchor standalone onPress={load.onRetry}>
            {t('Global:tryAgain')}
          </Anchor>
        </Alert>
      </View>
    );
  return (
    <View style={styles.window}>
      <Animated.View collapsable={false} style={[styles.place, receding]}>
        <Animated.View entering={FadeIn}>
          <BalanceCard minHeight={height} {...figures} />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const hiddenBehind = Spacing.SM + BorderRadiuses.ML;

const themedStyles = ThemedStyleSheet.create({
  // Cuts the card off where the next part begins, as if that slid over it. It shows behind that part's round corners.
  window: { overflow: 'hidden', marginBottom: -hiddenBehind, paddingBottom: hiddenBehind },
  place: { paddingHorizontal: Spacing.MD, paddingBottom: Spacing.SM },
  placeholder: {
    marginHorizontal: Spacing.MD,
    marginBottom: Spacing.SM,
    borderRadius: BorderRadiuses.ML,
    backgroundColor: ThemedColors.skeletonLoaderOnBackground,
  },
});

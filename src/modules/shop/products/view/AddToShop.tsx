import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = {
  /** Already formatted. */
  commissionText: string;
  onPress: () => void;
};

/** What a product earns, and a button to add it. */
export function AddToShop({ commissionText, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + Spacing.MD }]}>
      <View style={styles.texts}>
        <Text style={styles.commission}>{t('Shop:add.product.preview.commission', { commissionText })}</Text>
        <Text style={styles.label}>{t('Shop:add.product.preview.commissionLabel')}</Text>
      </View>
      <Button title={t('Shop:add.product.preview.addToShopButton')} onPress={onPress} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.MD,
    padding: Spacing.MD,
    borderTopWidth: 1,
    borderTopColor: ThemedColors.divider,
    backgroundColor: ThemedColors.container,
  },
  texts: { flex: 1, gap: Spacing.XS },
  commission: ThemedFonts.H1,
  label: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
});

/*
 * Wraps ProductPicture for the rows of the list and for the details, which differ by the size they
 * ask for. The type decides what is shown: a shop sale passes on its thumbnail, anything else
 * passes null along with the icon of its kind. A badge with the quantity lies over the picture's
 * corner.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ProductPicture } from '@/modules/shop/shared/ProductPicture';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { WalletTransaction } from '../shared/WalletTransaction';
import { transactionKinds } from './transactionKinds';

const sizes = {
  small: { size: 60, iconSize: 34 },
  large: { size: '100%', iconSize: 80 },
} as const;

type Props = Pick<WalletTransaction, 'type' | 'thumbnailUrl' | 'quantity'> & { size: keyof typeof sizes };

/** The product that was sold in the shop, or an icon for what else the money came from. */
export function TransactionImage({ type, thumbnailUrl, quantity, size }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // A thumbnail on another type is ignored, and the badge below goes with it, as it needs a
  // picture.
  const uri = type === 'shop' ? (thumbnailUrl ?? null) : null;
  // The badge needs a quantity of 2 or more. Its condition ends in null because React Native fails
  // on a bare string or a 0 outside a Text, which a plain && could leave behind.
  return (
    <View>
      <ProductPicture uri={uri} icon={transactionKinds[type ?? '']?.icon} {...sizes[size]} />
      {uri && quantity && quantity > 1 ? (
        <View style={[styles.badge, size === 'large' && styles.largeBadge]}>
          <Text style={[styles.quantity, size === 'large' && styles.largeQuantity]}>
            {t('Settings:walletScreen.quantityString', { quantity })}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Rounded at two opposite corners: one follows the picture's own corner, the other faces its
 * middle. The large variants override just what differs.
 */
const themedStyles = ThemedStyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 26,
    height: 22,
    borderTopLeftRadius: BorderRadiuses.SM,
    borderBottomRightRadius: BorderRadiuses.SM,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  largeBadge: { minWidth: 50, height: 50 },
  quantity: { ...ThemedFonts.Micro, fontFamily: FontFamily.SemiBold, color: ThemedColors.textOnAlerts },
  largeQuantity: { ...ThemedFonts.H1, color: ThemedColors.textOnAlerts },
});

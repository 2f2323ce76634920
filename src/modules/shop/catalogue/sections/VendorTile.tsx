/*
 * Renders a square logo button with the retailer's name and commission beneath it. The name,
 * commission text and tags all come from the vendor fragment, and each part is left out when its
 * value is missing. A press hands the vendor over as a filter to the product list screen, along
 * with the add mode, so that an add flow continues there.
 */
import { Text, View } from 'react-native';
import type { VendorFragment } from '@/api/generated/types';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { FontFamily, ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { PictureBadge } from '../../products/row/PictureBadge';
import type { AddMode } from '../../shared/AddMode';
import { CoverPicture } from '../../shared/CoverPicture';

type Props = {
  /** Of the section or list that the tile is in. */
  id: string;
  item: VendorFragment;
  /**
   * Width of the whole tile and height of the logo, which makes the logo square.
   */
  size: number;
  addMode?: AddMode;
};

/** A retailer. A press opens its products. */
export function VendorTile({ id, item: vendor, size, addMode }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const label = vendor.label ?? '';
  const commission = highestCommission(vendor);
  // Without a commission this stays undefined, which drops it from both the button's label and the
  // text below, and leaves the name two lines instead of one.
  const commissionText = commission && t('Shop:catalog.upToCommission', { commission });

  function openProducts() {
    // The id is the section's, not the vendor's; the vendor is told only by the filter. A retailer
    // without a label gives an empty title.
    const list = { id, title: label, filters: { vendors: [vendor.id] }, addMode };
    navigateTo(RootRoutes.ShopProductCatalogProductList, { ...list, analyticsValues: list });
  }

  return (
    <View style={[styles.tile, { width: size }]}>
      <Pressable
        role="button"
        aria-label={[label, commissionText].filter(Boolean).join(', ')}
        onPress={openProducts}
        style={[styles.logo, { height: size }]}
      >
        <CoverPicture uri={vendor.image}>
          {label ? (
            <Text numberOfLines={2} style={[styles.label, styles.logoLabel]}>
              {label}
            </Text>
          ) : (
            <Icon name="shop" size={24} color={ThemedColors.iconInactive} />
          )}
        </CoverPicture>
        {vendor.tags?.some(({ slug }) => slug === 'new') && <PictureBadge isSmall text={t('Shop:catalog.new')} />}
      </Pressable>
      {/* The button says the same. */}
      <View aria-hidden>
        {label !== '' && (
          <Text numberOfLines={commissionText ? 1 : 2} style={styles.label}>
            {label}
          </Text>
        )}
        {commissionText && <Text style={styles.commission}>{commissionText}</Text>}
      </View>
    </View>
  );
}

/** As a percentage. Undefined if the retailer pays none, or doesn't say. */
function highestCommission({ commissionPercentageRange: range }: VendorFragment): number | undefined {
  // A range without a numeric minimum counts as unknown, even if it has a maximum: null to 12
  // shows no commission.
  if (typeof range?.minimum !== 'number') return undefined;
  // A maximum of 0 becomes undefined too: 0 to 12.5 gives 12.5, but 0 to 0 gives nothing. A 0
  // passed on would end up in the JSX as a bare number outside a Text, which React Native refuses
  // to render.
  return range.maximum || undefined;
}

const themedStyles = ThemedStyleSheet.create({
  tile: { gap: Spacing.XS },
  logo: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.SSM,
    backgroundColor: ThemedColors.container,
  },
  label: { ...ThemedFonts.Micro, fontFamily: FontFamily.Bold, textAlign: 'center' },
  logoLabel: { paddingHorizontal: Spacing.XS },
  commission: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary, textAlign: 'center' },
});

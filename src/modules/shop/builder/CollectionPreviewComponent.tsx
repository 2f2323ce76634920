/*
 * Draws a card that previews a collection, with a strip of product pictures above the title, the
 * product count and a visibility switch. All values come from the parent. The switch only reports
 * a change through `onChangeActive`, so the parent has to pass the new `isActive` back for it to
 * last.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Switch } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { CoverPicture } from '../shared/CoverPicture';
import { shopIcons } from '../shared/shopIcons';
import type { ShopProduct } from '../shared/ShopProduct';

/**
 * Also the aspect ratio of the strip, so that this many square pictures fill it: a strip 300 wide
 * is 100 high and holds three pictures of 100 each. Changing the number keeps both in step.
 */
const MAX_PICTURES = 3;

type Props = {
  title: string;
  products: readonly ShopProduct[];
  isActive: boolean;
  onChangeActive: (isActive: boolean) => void;
};

/** What the collection will look like in the shop. */
export function CollectionPreviewComponent({ title, products, isActive, onChangeActive }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // `||` rather than `??`, so an empty title gets the default too. The switch's label uses the
  // same text.
  const shownTitle = title || t('Shop:onboarding.guidedBuilder.newCollection.defaultCollectionTitle');
  // The strip is capped but the count is not: five products give three pictures and a count of 5.
  // Screen readers skip the strip and get the title and count instead.
  return (
    <View style={styles.card}>
      <View aria-hidden style={styles.pictures}>
        {products.slice(0, MAX_PICTURES).map(({ id, details }) => (
          <View key={id} style={styles.picture}>
            <CoverPicture uri={details.image}>
              <Icon name={shopIcons.product} size={30} color={ThemedColors.iconInactive} />
            </CoverPicture>
          </View>
        ))}
      </View>
      <View style={styles.details}>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {shownTitle}
          </Text>
          <Text style={styles.count}>{t('ShopCollection:productDescription', { count: products.length })}</Text>
        </View>
        <Switch
          size="extra-small"
          aria-label={`${t('Shop:product.visibleOnStore')}: ${shownTitle}`}
          value={isActive}
          onValueChange={onChangeActive}
          style={styles.switch}
        />
      </View>
    </View>
  );
}

/**
 * `overflow` clips the pictures to the card's rounded corners. `flex: 1` on `texts` leaves the
 * switch its width, so a long title is cut off instead of pushing it out.
 */
const themedStyles = ThemedStyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: ThemedColors.border,
    borderRadius: BorderRadiuses.MD,
    backgroundColor: ThemedColors.container,
    overflow: 'hidden',
  },
  pictures: {
    flexDirection: 'row',
    justifyContent: 'center',
    aspectRatio: MAX_PICTURES,
    backgroundColor: ThemedColors.sectionStyleFill,
  },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    height: '100%',
    aspectRatio: 1,
    borderRightWidth: 1,
    borderColor: ThemedColors.sectionDefaultBorder,
    backgroundColor: ThemedColors.formFieldsDefault,
  },
  details: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SM, padding: Spacing.MD },
  texts: { flex: 1, gap: Spacing.XS },
  title: ThemedFonts.SubH1,
  count: { ...ThemedFonts.Micro, color: ThemedColors.textSecondary },
  switch: { transformOrigin: 'right' },
});

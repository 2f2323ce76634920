/*
 * Draws the entries of an add menu as separate cards, each with a title, a description and an
 * icon. The callers supply the entries as data, and the card derives its translation keys from
 * them and passes presses straight to the entry's handler. No state is kept here.
 */
import type { LucideIcon } from 'lucide-react-native';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, PressableHighlight, type IconName } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export type AddMenuItem = {
  /** Where its texts are, below "Shop:add". */
  texts: `default.${'product' | 'collection' | 'post'}` | `product.${'url' | 'catalog' | 'library'}`;
  /**
   * Either a name from the app's own icons or a Lucide component; Icon is given both in the same
   * way.
   */
  icon: IconName | LucideIcon;
  onPress: () => void;
};

/**
 * The texts serve as the key too, so a list mustn't hold two entries with the same ones.
 */
export function AddMenuList({ items }: { items: readonly AddMenuItem[] }) {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.list}>
      {items.map((item) => (
        <ShopMenuItem key={item.texts} {...item} />
      ))}
    </View>
  );
}

/**
 * With the texts 'product.url' the keys are "Shop:add.product.url.title" and
 * "Shop:add.product.url.description", so a new entry needs both translations.
 */
function ShopMenuItem({ texts, icon, onPress }: AddMenuItem) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.item}>
      <PressableHighlight onPress={onPress} style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.title}>{t(`Shop:add.${texts}.title`)}</Text>
          <Text style={styles.description}>{t(`Shop:add.${texts}.description`)}</Text>
        </View>
        <Icon name={icon} />
      </PressableHighlight>
    </View>
  );
}

/**
 * The hidden overflow clips the row's highlight to the rounded corners of its card.
 */
const themedStyles = ThemedStyleSheet.create({
  list: { gap: Spacing.SM, paddingHorizontal: Spacing.MD, paddingBottom: Spacing.XL },
  // The row's own background would hide its highlight.
  item: { borderRadius: BorderRadiuses.MD, backgroundColor: ThemedColors.background, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MD, padding: Spacing.MD },
  texts: { flex: 1, gap: Spacing.XS },
  title: ThemedFonts.SubH1,
  description: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
});

/*
 * Lays out one match as a row: the icon, the title above the description, and a button to add it.
 * Just the button reacts to a press. onAdd takes no arguments, because the list has already bound
 * the item and its index. The list sets hasDivider from the second row on, so lines appear between
 * rows and not above the first.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { TouchableOpacity } from '@/platform/TouchableOpacity';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import type { LinkTypeItem } from '../catalogue/categories';
import { LinkAppSmallIcon } from '../catalogue/LinkAppSmallIcon';

type Props = { item: LinkTypeItem; hasDivider: boolean; onAdd: () => void };

export function SearchResult({ item: { linkTypeId, title, description }, hasDivider, onAdd }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  // Also begins the button's accessibility label. If the text is "Add", the row for Music is read
  // as "Add: Music", which tells the otherwise equal buttons apart.
  const add = t('SearchLinkAppsModalScreen:addButtonTitle');
  return (
    <View style={[styles.row, hasDivider && styles.divided]}>
      <LinkAppSmallIcon linkTypeId={linkTypeId} iconSize={34} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
      <TouchableOpacity role="button" aria-label={`${add}: ${title}`} onPress={onAdd} style={styles.button}>
        <Text style={styles.add}>{add}</Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * The texts take the width that the icon and button leave, so a long description wraps instead of
 * pushing the button out. The minimum of 44 by 44 keeps a short label easy to press.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMD, paddingVertical: Spacing.SMD },
  divided: { borderTopWidth: 1, borderTopColor: ThemedColors.divider },
  texts: { flex: 1, gap: Spacing.XXS },
  title: ThemedFonts.SubH2,
  description: ThemedFonts.FieldLabel2,
  button: { alignItems: 'flex-end', justifyContent: 'center', minWidth: 44, minHeight: 44 },
  add: { ...ThemedFonts.SubH2, color: ThemedColors.textHyperlink },
});

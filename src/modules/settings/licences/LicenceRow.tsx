/*
 * Draws one pressable row of the licence list: the package's name, its kind of licence below, and
 * a chevron. It holds no state and leaves the reaction to a press to its parent.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, PressableHighlight } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Props = { name: string; licenceType: string; onPress: () => void };

/**
 * Both texts are limited to one line, so a long package name is cut off instead of making the row
 * taller.
 */
export function LicenceRow({ name, licenceType, onPress }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <PressableHighlight onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.caption}>
          {t('OpenSourceLibraries:listItemCaption', { licenseType: licenceType })}
        </Text>
      </View>
      <Icon name="chevronRight" size={20} color={ThemedColors.iconLinkEditorDefault} />
    </PressableHighlight>
  );
}

/**
 * The fixed row height relies on the texts staying on one line each. `flex: 1` gives them the
 * width that the chevron leaves, without which a long name could push it out of the row.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SM, height: 70, paddingHorizontal: Spacing.MD },
  texts: { flex: 1, gap: Spacing.XS },
  name: ThemedFonts.FieldText,
  caption: { ...ThemedFonts.FieldLabel, lineHeight: 16, color: ThemedColors.textSecondary },
});

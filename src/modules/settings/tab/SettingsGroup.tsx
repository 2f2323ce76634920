/*
 * Draws one group of the settings: an optional heading above a rounded box with the group's rows.
 * The group is plain data, and its items come in two kinds, which are told apart by whether they
 * have a `fullView`. Such an item draws itself and gets no props; the others go to `SettingsRow`
 * with the group's icon colour and the shared actions.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { DividedRows } from './DividedRows';
import type { SettingsActions, SettingsGroupRecord } from './settingsGroups';
import { SettingsRow } from './SettingsRow';

type Props = { group: SettingsGroupRecord; actions: SettingsActions };

export function SettingsGroup({ group: { title, items, iconColor }, actions }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={styles.group}>
      {title && (
        <Text role="heading" style={styles.title}>
          {t(title)}
        </Text>
      )}
      <View style={styles.rows}>
        <DividedRows>
          {items.map((item) =>
            'fullView' in item ? (
              <item.fullView key={item.id} />
            ) : (
              <SettingsRow key={item.id} row={item} iconColor={iconColor} actions={actions} />
            ),
          )}
        </DividedRows>
      </View>
    </View>
  );
}

/**
 * The box clips its rows, so the first and last one need no rounded corners of their own.
 */
const themedStyles = ThemedStyleSheet.create({
  group: { marginTop: Spacing.L },
  title: { ...ThemedFonts.SubH2, color: ThemedColors.textSecondary, marginBottom: Spacing.SM },
  rows: { borderRadius: BorderRadiuses.MML, overflow: 'hidden', backgroundColor: ThemedColors.container },
});

/*
 * Renders a button with the current range, and a note on the longest one. It keeps no range
 * itself: a press passes the state, its setter and the limit to the calendar screen as route
 * parameters. The choice comes back when that screen calls the setter and the owner renders this
 * field with the new state.
 */
import { useNavigation } from '@react-navigation/native';
import { Text, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/modules/common';
import type { RootParameters } from '@/navigation/routes/RootParameters';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { convertDate } from './convertDate';

/**
 * Taken from the calendar's route, so that whatever that screen requires has to be supplied by the
 * owner of this field, and a press can pass it on unchanged.
 */
type Props = RootParameters[typeof RootRoutes.AnalyticsCalendar];

/** Shows the range, and opens the calendar that changes it. Opaque, so that it can stick above scrolling content. */
export function DateRangePicker({ state, setState, maxRange }: Props) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const navigation = useNavigation();
  // The dates are joined with `to`, which gives the button a name such as `A to B`, while the
  // calendar's header uses a dash. A long range shrinks to stay on one line. The note adds 1 to
  // the limit to count both ends, so a limit of 6 reads as 7.
  return (
    <View style={styles.container}>
      <Pressable
        testID="Date Picker Icon"
        role="button"
        onPress={() => navigation.navigate(RootRoutes.AnalyticsCalendar, { state, setState, maxRange })}
        style={({ pressed }) => [styles.field, pressed && styles.pressed]}
      >
        <Icon name="calendar" size={20} />
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.range}>
          {t('Analytics:datePicker.range', { range: state.range.map(convertDate).join(' to ') })}
        </Text>
        <Icon name="chevronDown" size={16} />
      </Pressable>
      <Text style={styles.note}>
        {t('Analytics:datePicker.humanReadableMaxRange', { humanReadableMaxRange: maxRange + 1 })}
      </Text>
    </View>
  );
}

/**
 * `flex: 1` gives the range the space between the icons, which keeps the chevron at the right edge
 * and sets the width that the text has to fit into. `pressed` follows `field` in the style array,
 * so its background replaces the one of the field.
 */
const themedStyles = ThemedStyleSheet.create({
  container: {
    gap: Spacing.SM,
    paddingHorizontal: Spacing.MD,
    paddingVertical: Spacing.SMD,
    backgroundColor: ThemedColors.background,
  },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SM,
    padding: Spacing.MD,
    borderWidth: 1,
    borderRadius: BorderRadiuses.SM,
    borderColor: ThemedColors.selectionDefaultBorder,
    backgroundColor: ThemedColors.container,
  },
  pressed: { backgroundColor: ThemedColors.selectionHoverFill },
  range: { ...ThemedFonts.P2, flex: 1 },
  note: { ...ThemedFonts.P2, color: ThemedColors.textSecondary },
});

/*
 * Renders a compact pressable with an archive icon, a label and a chevron. A press gives light
 * haptic feedback and then calls `onPress`, so the parent decides what opens.
 */
import { Text } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics, Icon, PressableHighlight } from '@/modules/common';
import { hitSlopProps } from '@/platform/hitSlop';
import { Colors } from '@/theme/Colors';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

export function ArchiveButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <PressableHighlight
      android_ripple={ripple}
      {...hitSlopProps(Spacing.SM)}
      onPress={() => {
        // Comes first, so the feedback doesn't depend on what the handler does, such as replacing
        // the view that holds this button.
        Haptics.light();
        onPress();
      }}
      style={styles.button}
    >
      <Icon name="archive" size={16} />
      <Text style={styles.text}>{t('LinksList:viewArchive')}</Text>
      <Icon name="chevronRight" size={16} />
    </PressableHighlight>
  );
}

const ripple = { color: Colors.BgGrey, foreground: true, borderless: true };

/**
 * The auto margin takes up the free width of a row, so the button sits at its right end with or
 * without another button before it.
 */
const themedStyles = ThemedStyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minHeight: 44,
    marginLeft: 'auto',
    paddingLeft: Spacing.SM,
    borderRadius: BorderRadiuses.SM,
  },
  text: ThemedFonts.Nav2,
});

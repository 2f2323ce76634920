/*
 * Draws the editor's tabs in an area that also drags the sheet. The selected tab lives in the
 * editor's store: a press writes it there with `selectTab`, and the row shows it again from the
 * store. Which tabs there are depends on the avatar mode. The line above them follows the sheet's
 * movement through `animatedIndex`.
 */
import { Text, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { Haptics, Icon, PressableHighlight, SheetDragArea } from '@/modules/common';
import { ThemedColors } from '@/theme/ColorTokens';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { useAvatarMode } from '../shared/useAvatarMode';
import { selectTab, SnapPoint, useAppearanceEditorStore, type AppearanceTab } from './AppearanceEditorStore';
import { getAppearanceTabs } from './appearanceTabs';

/** The editor's tabs, at the bottom of the sheet. `animatedIndex` is the sheet's position. */
export function AppearanceTabsNavigation({ animatedIndex }: { animatedIndex: SharedValue<number> }) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  const avatarMode = useAvatarMode();
  const selectedTab = useAppearanceEditorStore(({ tab }) => tab);
  // Fades the line in as the sheet rises from its lowest position: index 0 gives 0, 0.5 gives 0.5,
  // and 1 gives 1. Clamping keeps it at 1 for higher positions and at 0 for the -1 of a closed
  // sheet.
  const border = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [SnapPoint.QUARTER_SCREEN, SnapPoint.HALF_SCREEN], [0, 1], 'clamp'),
  }));

  // `selectTab` also closes the sub-stages and raises a sheet that is at its lowest position.
  // Pressing the selected tab again therefore has an effect: it leads back to the tab's own page.
  function press(tab: AppearanceTab) {
    Haptics.light();
    selectTab(tab);
  }

  return (
    <SheetDragArea>
      <Animated.View style={[styles.border, border]} />
      <View role="tablist" style={styles.row}>
        {getAppearanceTabs(avatarMode).map(({ tab, icon, label }) => {
          // Sets the state for screen readers as well as the colours of the icon and the label, so
          // the three can't disagree.
          const isSelected = tab === selectedTab;
          return (
            <PressableHighlight
              key={tab}
              role="tab"
              aria-selected={isSelected}
              onPress={() => press(tab)}
              style={styles.tab}
            >
              <Icon name={icon} size={16} color={isSelected ? ThemedColors.iconDefault : ThemedColors.iconInactive} />
              <Text
                numberOfLines={1}
                adjustsFontSizeToFit
                minimumFontScale={0.8}
                maxFontSizeMultiplier={maxFixedFontScale}
                style={[styles.label, isSelected && styles.selectedLabel]}
              >
                {t(label)}
              </Text>
            </PressableHighlight>
          );
        })}
      </View>
    </SheetDragArea>
  );
}

/**
 * The tabs share the width equally and have a fixed height of 50, which fits into the 80 of the
 * sheet's lowest position. Because that height doesn't grow with the text, the labels keep to one
 * line and their scaling is capped.
 */
const themedStyles = ThemedStyleSheet.create({
  border: { height: 1, backgroundColor: ThemedColors.border },
  row: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.XSM, height: 50 },
  label: { ...ThemedFonts.Nav3, lineHeight: 12, color: ThemedColors.textSecondary },
  selectedLabel: { color: ThemedColors.textPrimary },
});

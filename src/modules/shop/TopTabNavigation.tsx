/*
 * Renders tabs from a list while the caller owns the selection. A press only reports the tab, and
 * the underline moves once the caller passes a new selectedTab.
 */
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { BrandIcon } from '@/modules/common';
import { Pressable } from '@/platform/Pressable';
import { ThemedColors } from '@/theme/ColorTokens';
import { maxFixedFontScale, ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';

type Tab = {
  /**
   * Must be unique within a row, as it is both the React key and what decides the selection.
   */
  id: string;
  label: TextKey;
  /** The key of a logo, shown before the label. */
  brand?: string;
};

/**
 * Generic over the tab, so onPress hands back the caller's own type, extra fields included.
 */
type Props<AnyTab extends Tab> = {
  tabs: readonly AnyTab[];
  selectedTab: AnyTab;
  onPress: (tab: AnyTab) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A row of text tabs; the selected one is underlined. */
export function TopTabNavigation<AnyTab extends Tab>({ tabs, selectedTab, onPress, containerStyle }: Props<AnyTab>) {
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View role="tablist" style={[styles.row, containerStyle]}>
      {tabs.map((tab) => {
        // Compares ids, so a selected tab from a rebuilt list still matches. If its id isn't in
        // the list, no tab is marked.
        const isSelected = tab.id === selectedTab.id;
        return (
          <Pressable
            key={tab.id}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onPress(tab)}
            style={[styles.tab, isSelected ? styles.selected : styles.unselected]}
          >
            {tab.brand && <BrandIcon brand={tab.brand} size={20} />}
            <Text maxFontSizeMultiplier={maxFixedFontScale} style={styles.label}>
              {t(tab.label)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Each tab has the bottom border, transparent until selected, so a selection changes only its
 * colour and the labels don't shift.
 */
const themedStyles = ThemedStyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.MD },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SM,
    minHeight: 44,
    borderBottomWidth: 1.5,
    borderColor: 'transparent',
  },
  selected: { borderColor: ThemedColors.selectionSelectedBorder },
  unselected: { opacity: 0.5 },
  label: ThemedFonts.SubH1,
});

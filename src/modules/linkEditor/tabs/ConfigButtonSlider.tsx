import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useTabRow } from '@/modules/common';
import type { LinkConfig } from '@/modules/links/shared/constants';
import type { LinkEditorTab } from '@/modules/links/shared/tabs/tabRules';
import { ThemedColors } from '@/theme/ColorTokens';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ConfigTabButton } from './ConfigTabButton';

type Props = {
  tabs: readonly LinkEditorTab[];
  activeConfig: LinkConfig;
  onPress: (config: LinkConfig) => void;
  isArchived: boolean;
};

/** The editor's tab strip. It keeps the active tab in view. */
export function ConfigButtonSlider({ tabs, activeConfig, onPress, isArchived }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const { rowProps, scrollTo } = useTabRow();
  const animated = !useReducedMotion();
  // Widths, not positions: a browser reports no layout for a view that has only moved.
  const [widths, setWidths] = useState<Partial<Record<LinkConfig, number>>>({});
  const activeIndex = Math.max(
    0,
    tabs.findIndex(({ config }) => config === activeConfig),
  );
  const offset = tabs.slice(0, activeIndex).reduce((sum, { config }) => sum + (widths[config] ?? 0) + Spacing.MD, 0);
  // The strip opens on the active tab, and only later moves are animated.
  const [firstConfig] = useState(activeConfig);
  const [hasSwitched, setHasSwitched] = useState(false);
  if (!hasSwitched && activeConfig !== firstConfig) setHasSwitched(true);

  useEffect(() => scrollTo(offset, animated && hasSwitched), [scrollTo, offset, animated, hasSwitched]);

  function select(config: LinkConfig) {
    // Saves the field under edit, and uncovers the panel.
    Keyboard.dismiss();
    onPress(config);
  }

  return (
    <View style={styles.strip}>
      <ScrollView {...rowProps} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.tabs}>
        {tabs.map((tab) => (
          <ConfigTabButton
            key={tab.config}
            tab={tab}
            isSelected={tab.config === activeConfig}
            isTickDisplay={tab.isEnabled && !isArchived}
            onPress={select}
            onWidth={(width) => setWidths((known) => ({ ...known, [tab.config]: width }))}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  // Opaque, because the panel scrolls underneath it.
  strip: { borderBottomWidth: 1, borderColor: ThemedColors.divider, backgroundColor: ThemedColors.container },
  tabs: { gap: Spacing.MD, paddingHorizontal: Spacing.MD, paddingVertical: Spacing.SMD },
});

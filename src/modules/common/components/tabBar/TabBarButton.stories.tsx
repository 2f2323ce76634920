/*
 * Shows five tab buttons side by side with the first one selected. It sets no tab style itself, so
 * without a provider around it the context's default applies: the classic tabs with labels.
 */
import { View } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { TabBarButton } from './TabBarButton';
import type { TabBarTabId } from './tabTables';

/**
 * Each id has an entry in the classic table. The compact one lacks "links" and "appearance".
 */
const tabs: TabBarTabId[] = ['links', 'shop', 'appearance', 'analytics', 'more'];

function TabBar() {
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map((tabId) => (
        <TabBarButton key={tabId} tabId={tabId} aria-selected={tabId === 'links'} />
      ))}
    </View>
  );
}

export default { component: TabBarButton };

export const InABar = { render: () => <TabBar /> };

const themedStyles = ThemedStyleSheet.create({
  bar: { flexDirection: 'row', height: 56, backgroundColor: ThemedColors.container },
});

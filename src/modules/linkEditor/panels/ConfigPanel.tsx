/*
 * Looks up the active tab's component in `panelTable` and renders it inside a shared padded
 * container, passing all props through.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/theme/Sizes';
import type { PanelProps } from './PanelProps';
import { panelTable } from './panelTable';

/** Renders the panel of the active tab. */
export function ConfigPanel(props: PanelProps) {
  const Panel = panelTable[props.activeConfig];
  // The key remounts the panel when the tab changes, so no local state carries over, even between
  // tabs that share a component.
  return (
    <View testID="config-panel" style={styles.panel}>
      <Panel key={props.activeConfig} {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexGrow: 1, gap: Spacing.L, paddingHorizontal: Spacing.MD, paddingVertical: Spacing.L },
});

import { StyleSheet, View } from 'react-native';
import { isValueOf } from '@/api/enumeration';
import { LinkConfig } from '@/modules/links/shared/constants';
import { Spacing } from '@/theme/Sizes';
import type { PanelProps } from './PanelProps';
import { panelTable } from './panelTable';

/** Renders the panel of the active tab. */
export function ConfigPanel(props: PanelProps) {
  // The tab can come from a deep link.
  if (!isValueOf(LinkConfig, props.activeConfig)) return null;
  const Panel = panelTable[props.activeConfig];
  return (
    <View testID="config-panel" style={styles.panel}>
      <Panel key={props.activeConfig} {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexGrow: 1, gap: Spacing.L, paddingHorizontal: Spacing.MD, paddingVertical: Spacing.L },
});

import { useDeferredValue, useLayoutEffect, useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkStatus } from '@/api/generated/enumerations';
import { RefreshControl, ScreenFrame, usePullToRefresh } from '@/modules/common';
import { retryRowQueries } from '@/modules/links/shared/analytics/useRowQuery';
import type { LinkConfig } from '@/modules/links/shared/constants';
import { useHeaderActions } from './actions/useHeaderActions';
import { LinkBlock } from './fields/LinkBlock';
import { useLinkEditorContext } from './LinkEditorProvider';
import { ConfigPanel } from './panels/ConfigPanel';
import { ConfigButtonSlider } from './tabs/ConfigButtonSlider';
import { useEditorTabs } from './tabs/useEditorTabs';

type Props = { initialConfig: LinkConfig | undefined; refresh: () => Promise<void> };

/** The link's fields, its tabs and the active tab's panel. Everything saves by itself. */
export function LinkEditor({ initialConfig, refresh }: Props) {
  const { link } = useLinkEditorContext();
  const { type, tabs, hasStrip, activeConfig, setActiveConfig } = useEditorTabs(initialConfig);
  const pull = usePullToRefresh(() => {
    retryRowQueries();
    return refresh();
  });
  useHeaderActions(link);
  // The strip and the panel render after the first frame, so that the screen's transition starts at once.
  const hasPanel = useDeferredValue(true, false) && activeConfig !== undefined;
  const isArchived = link.status === LinkStatus.Archived;

  // The strip stays pinned while a long panel scrolls, and the next panel would open at the same offset.
  const frame = useRef<ComponentRef<typeof ScreenFrame>>(null);
  useLayoutEffect(() => frame.current?.scrollTo({ y: 0, animated: false }), [activeConfig]);

  return (
    <ScreenFrame
      ref={frame}
      testID="link-editor"
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={STRIP}
      refreshControl={isArchived ? undefined : <RefreshControl {...pull} />}
    >
      <LinkBlock link={link} />
      <View>
        {hasPanel && hasStrip && (
          <ConfigButtonSlider
            tabs={tabs}
            activeConfig={activeConfig}
            onPress={setActiveConfig}
            isArchived={isArchived}
          />
        )}
      </View>
      {hasPanel && <ConfigPanel type={type} activeConfig={activeConfig} setActiveConfig={setActiveConfig} />}
    </ScreenFrame>
  );
}

/** Its position among the children. Set from the start: with the first sticky child, a scroll view remounts all of them. */
const STRIP = [1];

const styles = StyleSheet.create({ content: { flexGrow: 1 } });

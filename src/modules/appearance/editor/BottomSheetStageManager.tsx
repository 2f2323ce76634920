import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { SectionFrame } from '@/modules/common';
import { useAppearanceSettings } from '../shared/useAppearanceSettings';
import { setPosition, SnapPoint, useAppearanceEditorStore } from './AppearanceEditorStore';
import { RenderStage } from './RenderStage';

/** The current page of the editor. It fades out as the sheet sinks to its tabs. */
export function BottomSheetStageManager({ animatedIndex }: { animatedIndex: SharedValue<number> }) {
  const { status, refetch } = useAppearanceSettings();
  const isHidden = useAppearanceEditorStore(({ position }) => position === SnapPoint.QUARTER_SCREEN);
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [SnapPoint.QUARTER_SCREEN, SnapPoint.HALF_SCREEN], [0, 1], 'clamp'),
  }));
  return (
    <Animated.View
      collapsable={false}
      aria-hidden={isHidden}
      importantForAccessibility={isHidden ? 'no-hide-descendants' : 'auto'}
      // The Tab key reaches hidden fields too.
      onFocus={() => isHidden && setPosition(SnapPoint.HALF_SCREEN)}
      style={[styles.fill, fade]}
    >
      {/* The fields must not show, or save, anything but the account's own values. */}
      <SectionFrame isLoading={status === 'loading'} hasFailed={status === 'failed'} onRetry={refetch} isTransparent>
        <RenderStage />
      </SectionFrame>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

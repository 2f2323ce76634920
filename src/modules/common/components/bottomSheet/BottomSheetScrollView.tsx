import {
  BottomSheetScrollView as SheetScrollView,
  SCROLLABLE_STATUS,
  useBottomSheetInternal,
  type BottomSheetScrollViewMethods,
} from '@gorhom/bottom-sheet';
import { use, useCallback, useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View, type HostInstance, type ScrollViewProps } from 'react-native';
import { aboveFooter, fieldToReveal } from '@/platform/focusedField';
import { Spacing } from '@/theme/Sizes';
import { ScrollAreaContext, useScrollArea } from '../frames/ScrollArea';
import { SheetBottomInsetContext, SheetHeaderHeightContext } from './SheetFrame';

type Props = Omit<ScrollViewProps, 'ref' | 'decelerationRate' | 'scrollEventThrottle'> & {
  ref?: Ref<BottomSheetScrollViewMethods | null>;
  /** Stretches content with `flexGrow` to the viewport. Not for a sheet that is as high as its content. */
  fillsViewport?: boolean;
};

/** The scroll view for a `BottomSheet`: it shares drags with the sheet, and keeps the focused field above the footer. */
export function BottomSheetScrollView({
  ref,
  children,
  contentContainerStyle,
  fillsViewport = false,
  onScroll,
  onLayout,
  style,
  ...props
}: Props) {
  const headerHeight = use(SheetHeaderHeightContext);
  const bottomInset = use(SheetBottomInsetContext);
  const scrollView = useRef<BottomSheetScrollViewMethods>(null);
  const content = useRef<HostInstance>(null);
  const viewport = useRef({ offset: 0, height: 0 });
  useImperativeHandle<BottomSheetScrollViewMethods | null, BottomSheetScrollViewMethods | null>(
    ref,
    () => scrollView.current,
  );

  const { animatedScrollableStatus } = useBottomSheetInternal();
  // Below its highest snap point the sheet locks the scroll view, and would undo every scroll.
  const canScroll = useCallback(
    () => animatedScrollableStatus.get() !== SCROLLABLE_STATUS.LOCKED,
    [animatedScrollableStatus],
  );
  const scrollArea = useScrollArea(scrollView, { bottomInset, canScroll });

  function revealFocusedField() {
    if (!content.current) return;
    fieldToReveal()?.measureLayout(
      content.current,
      (_x, top, _width, height) => {
        const visibleHeight = viewport.current.height - headerHeight - bottomInset;
        // A field that is taller than the viewport shows its top.
        const y = Math.min(top, top + height + Spacing.LG - visibleHeight);
        if (y > viewport.current.offset) scrollView.current?.scrollTo({ y, animated: false });
      },
      ignoreFieldOutside,
    );
  }

  return (
    <SheetScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      ref={scrollView}
      style={[style, aboveFooter(bottomInset + Spacing.LG)]}
      contentContainerStyle={fillsViewport && styles.filling}
      onScroll={(event) => {
        viewport.current.offset = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      // The viewport shrinks when the sheet has no room to rise above the keyboard.
      onLayout={(event) => {
        viewport.current.height = event.nativeEvent.layout.height;
        revealFocusedField();
        onLayout?.(event);
      }}
    >
      {headerHeight > 0 && <View style={{ height: headerHeight }} />}
      <View ref={content} collapsable={false} onFocus={revealFocusedField} style={contentContainerStyle}>
        <ScrollAreaContext value={scrollArea}>{children}</ScrollAreaContext>
      </View>
      {/* Not padding: browsers don't report a change of it as a new content size. */}
      <View style={{ height: bottomInset }} />
    </SheetScrollView>
  );
}

const ignoreFieldOutside = () => {};

const styles = StyleSheet.create({ filling: { flexGrow: 1 } });

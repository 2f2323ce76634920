import { useRef, type ComponentRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { offsetFromEnd } from '@/platform/endAnchoring';
import { Spacing } from '@/theme/Sizes';

/**
 * Scrolls to the newest question, so that a long answer shows from its start. But if the user scrolls back while waiting,
 * the answer doesn't move what they read.
 */
export function useQuestionInView(isLoading: boolean) {
  const isMotionReduced = useReducedMotion();
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const position = useRef({ viewport: 0, content: 0, questionTop: 0, top: 0, isReadingBack: false });

  function onResize(changed: { viewport?: number; content?: number; questionTop?: number }) {
    Object.assign(position.current, changed, isLoading && { top: 0, isReadingBack: false });
    const { viewport, content, questionTop, top, isReadingBack } = position.current;
    // In browsers the scroll view is the last to report its size.
    if (viewport === 0) return;
    const y = offsetFromEnd(Math.max(0, content - (isReadingBack ? top : questionTop) - viewport));
    scrollView.current?.scrollTo({ y, animated: isLoading && !isMotionReduced });
  }

  return {
    scrollViewProps: {
      ref: scrollView,
      scrollEventThrottle: 16,
      onLayout({ nativeEvent }: LayoutChangeEvent) {
        const viewport = nativeEvent.layout.height;
        // Later the end stays in view, such as when the keyboard opens.
        if (position.current.viewport === 0) onResize({ viewport });
        position.current.viewport = viewport;
      },
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        if (!isLoading) return;
        const { viewport, content, ...earlier } = position.current;
        const fromEnd = Math.max(0, offsetFromEnd(nativeEvent.contentOffset.y));
        const top = content - viewport - fromEnd;
        // During the wait only the user scrolls back.
        const isReadingBack = fromEnd > 0 && (top < earlier.top || earlier.isReadingBack);
        Object.assign(position.current, { top, isReadingBack });
      },
    },
    onContentLayout: ({ nativeEvent }: LayoutChangeEvent) => onResize({ content: nativeEvent.layout.height }),
    onQuestionLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      onResize({ questionTop: nativeEvent.layout.y - Spacing.MD }),
  };
}

import { useImperativeHandle, useRef, type ComponentRef, type Ref } from 'react';
import { View, type ScrollViewProps } from 'react-native';
import { FieldScrollView, type FieldScrollViewProps } from './FieldScrollView';
import { FooterFrame, useBottomInset, type FooterProps } from './FooterFrame';
import { ScrollAreaContext, useScrollArea } from './ScrollArea';

type ScrollViewRef = ComponentRef<typeof FieldScrollView> | null;

type Props = Omit<ScrollViewProps, 'ref'> &
  Pick<FieldScrollViewProps, 'disableScrollOnKeyboardHide'> &
  FooterProps & { ref?: Ref<ScrollViewRef> };

/**
 * The scrolling body of a screen. It keeps the focused field above the keyboard and its end clear of the safe area.
 * It must reach down to the window's edge or the tab bar. Headers need no offset: fields are measured in the window.
 */
export function ScreenFrame({ ref, footer, hasFooterDivider, children, ...scrollProps }: Props) {
  const bottomInset = useBottomInset();
  const scrollView = useRef<ScrollViewRef>(null);
  useImperativeHandle<ScrollViewRef, ScrollViewRef>(ref, () => scrollView.current);
  const scrollArea = useScrollArea(scrollView);

  return (
    <FooterFrame footer={footer} hasFooterDivider={hasFooterDivider}>
      {/* Around the scroll view, because `stickyHeaderIndices` counts its direct children. */}
      <ScrollAreaContext value={scrollArea}>
        <FieldScrollView {...scrollProps} ref={scrollView}>
          {children}
          {footer ? null : <View style={{ height: bottomInset }} />}
        </FieldScrollView>
      </ScrollAreaContext>
    </FooterFrame>
  );
}

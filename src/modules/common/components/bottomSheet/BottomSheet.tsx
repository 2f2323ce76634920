import { useMemo, type PropsWithChildren, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetModalWrapper, type SheetProps } from './BottomSheetModalWrapper';
import { BottomSheetScrollView } from './BottomSheetScrollView';
import { SheetFrame } from './SheetFrame';

/** Points above the bottom safe-area inset, or a share of the height below the top one. */
export type SheetHeight = number | `${number}%`;

type Sizing =
  | { snapPoints?: undefined; isScrollable?: undefined }
  | {
      /** Lowest first. Without them the sheet is as high as its content. Keep the array stable. */
      snapPoints: readonly SheetHeight[];
      /** False lets the children fill the sheet, e.g. a fixed title above their own `BottomSheetScrollView`. */
      isScrollable?: boolean;
    };

type Props = PropsWithChildren<Sizing> &
  Pick<
    SheetProps,
    'ref' | 'onDismiss' | 'isModal' | 'animatedIndex' | 'animatedPosition' | 'enablePanDownToClose' | 'handleComponent'
  > & {
    'aria-label'?: string;
    /** The snap point to open at. Changing it moves the open sheet. */
    index?: number;
    /** Called when the sheet opens, and when it leaves for another snap point. The keyboard doesn't count. */
    onIndexChange?: (index: number) => void;
    /** Stays at the bottom edge at every snap point, and above the keyboard. */
    footer?: ReactNode;
    /**
     * By default a drag on the content moves the sheet, and the content scrolls at the highest snap point only. With
     * this, it scrolls at every snap point and keeps its own gestures. Changing it remounts the content.
     */
    dragsByHandleOnly?: boolean;
  };

/** A sheet whose content scrolls and whose fields stay above the keyboard. Open it with `ref.current.present()`. */
export function BottomSheet({
  children,
  snapPoints,
  index,
  isScrollable = true,
  onIndexChange,
  footer,
  dragsByHandleOnly = false,
  isModal = true,
  'aria-label': ariaLabel,
  ...props
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const heights = useMemo(
    () => snapPoints?.map((height) => (typeof height === 'number' ? height + bottom : height)),
    [snapPoints, bottom],
  );
  return (
    <BottomSheetModalWrapper
      {...props}
      isModal={isModal}
      index={index}
      topInset={top}
      snapPoints={heights}
      enableDynamicSizing={!snapPoints}
      enableOverDrag={false}
      enableContentPanningGesture={!dragsByHandleOnly}
    >
      <SheetFrame isModal={isModal} footer={footer} aria-label={ariaLabel} index={index} onIndexChange={onIndexChange}>
        {isScrollable ? <BottomSheetScrollView>{children}</BottomSheetScrollView> : children}
      </SheetFrame>
    </BottomSheetModalWrapper>
  );
}

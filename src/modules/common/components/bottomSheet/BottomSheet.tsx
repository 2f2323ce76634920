import { BottomSheetBackdrop, BottomSheetView, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetModalWrapper, type SheetProps } from './BottomSheetModalWrapper';

type Props = PropsWithChildren<Pick<SheetProps, 'ref' | 'onDismiss'>>;

/** A sheet as high as its content, over a dimmed screen. Opened with `present` of its reference. */
export function BottomSheet({ children, ...others }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheetModalWrapper {...others} enableDynamicSizing backdropComponent={Backdrop}>
      <BottomSheetView style={{ paddingBottom: bottom }}>{children}</BottomSheetView>
    </BottomSheetModalWrapper>
  );
}

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} />
);

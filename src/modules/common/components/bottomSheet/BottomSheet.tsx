import { BottomSheetBackdrop, BottomSheetView, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useRef, type PropsWithChildren } from 'react';
import { StyleSheet, View, type HostInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTakeFocus } from '../../../../platform/takeFocus';
import { BottomSheetModalWrapper, type SheetProps } from './BottomSheetModalWrapper';

type Props = PropsWithChildren<Pick<SheetProps, 'ref' | 'onDismiss'>>;

/** A sheet as high as its content, over a dimmed screen. Opened with `present` of its reference. */
export function BottomSheet({ children, ...others }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheetModalWrapper {...others} enableDynamicSizing backdropComponent={Backdrop}>
      <BottomSheetView style={{ paddingBottom: bottom }}>
        <Content>{children}</Content>
      </BottomSheetView>
    </BottomSheetModalWrapper>
  );
}

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} />
);

function Content({ children }: PropsWithChildren) {
  const view = useRef<HostInstance>(null);
  useTakeFocus(view);
  return (
    <View ref={view} tabIndex={-1} style={styles.content}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ content: { outlineWidth: 0 } });

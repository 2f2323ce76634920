import { BottomSheetBackdrop, BottomSheetView, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useRef, type PropsWithChildren } from 'react';
import { View, type HostInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { useTakeFocus } from '@/platform/takeFocus';
import { unringed } from '@/platform/unringed';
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

function Backdrop(props: BottomSheetBackdropProps) {
  const { t } = useTranslation();
  return (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      accessibilityLabel={t('Global:close')}
      accessibilityHint=""
    />
  );
}

function Content({ children }: PropsWithChildren) {
  const view = useRef<HostInstance>(null);
  useTakeFocus(view);
  return (
    <View ref={view} role="dialog" aria-modal tabIndex={-1} style={unringed}>
      {children}
    </View>
  );
}

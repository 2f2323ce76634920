import { BottomSheetModal, type BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { useDismissKey } from '../../../../platform/dismissKey';
import { mendFocusedField } from '../../../../platform/focusedField';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { BorderRadiuses } from '../../../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';

mendFocusedField();

export type SheetProps = BottomSheetModalProps & { ref?: Ref<BottomSheetModal | null> };

/** The platform's bottom sheet in the app's colours. It heeds the back key, and the wish for less motion. */
export function BottomSheetModalWrapper({ ref, onChange, onDismiss, ...others }: SheetProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const reducesMotion = useReducedMotion();
  const sheet = useRef<BottomSheetModal>(null);
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle<BottomSheetModal | null, BottomSheetModal | null>(ref, () => sheet.current);
  useDismissKey(() => sheet.current?.dismiss(), isOpen);

  return (
    <BottomSheetModal
      backgroundStyle={styles.background}
      handleIndicatorStyle={styles.handle}
      {...others}
      ref={sheet}
      animateOnMount={!reducesMotion}
      onChange={(...position) => {
        setIsOpen(position[0] >= 0);
        onChange?.(...position);
      }}
      onDismiss={() => {
        setIsOpen(false);
        onDismiss?.();
      }}
    />
  );
}

const themedStyles = ThemedStyleSheet.create({
  background: {
    backgroundColor: ThemedColors.container,
    borderTopLeftRadius: BorderRadiuses.ML,
    borderTopRightRadius: BorderRadiuses.ML,
  },
  handle: { width: 50, height: 5, backgroundColor: ThemedColors.border },
});

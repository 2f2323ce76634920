import { BottomSheetModal, type BottomSheetBackgroundProps, type BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useDismissKey } from '../../../../platform/dismissKey';
import { mendFocusedField } from '../../../../platform/focusedField';
import { ThemedColors } from '../../../../theme/ColorTokens';
import { BorderRadiuses, Spacing } from '../../../../theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '../../../../theme/ThemedStyleSheet';
import { DragHandle } from '../DragHandle';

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
      backgroundComponent={Background}
      handleComponent={Handle}
      // As one element, the sheet would hide from screen readers what is in it.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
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

const Background = ({ style }: BottomSheetBackgroundProps) => <View style={style} />;

const Handle = () => (
  <View style={staticStyles.handle}>
    <DragHandle />
  </View>
);

const staticStyles = StyleSheet.create({ handle: { alignItems: 'center', paddingBottom: Spacing.SM } });

const themedStyles = ThemedStyleSheet.create({
  background: {
    backgroundColor: ThemedColors.container,
    borderTopLeftRadius: BorderRadiuses.ML,
    borderTopRightRadius: BorderRadiuses.ML,
  },
});

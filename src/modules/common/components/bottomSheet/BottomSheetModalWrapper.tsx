import {
  BottomSheetModal,
  useBottomSheet,
  type BottomSheetBackgroundProps,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useDismissKey } from '@/platform/dismissKey';
import { mendFocusedField } from '@/platform/focusedField';
import { ThemedColors } from '@/theme/ColorTokens';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { DragHandle } from '../DragHandle';
import { raisedEdge } from '../raisedEdge';

mendFocusedField();

export type SheetProps = BottomSheetModalProps & { ref?: Ref<BottomSheetModal | null> };

/** The platform's bottom sheet in the app's colours. It heeds the back key, and the wish for less motion. */
export function BottomSheetModalWrapper(sheet: SheetProps) {
  const styles = useThemedStyleSheet(themedStyles);
  const reducesMotion = useReducedMotion();
  return (
    <BottomSheetModal
      backgroundStyle={styles.background}
      backgroundComponent={Background}
      handleComponent={Handle}
      // As one element, the sheet would hide from screen readers what is in it.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      {...sheet}
      animateOnMount={!reducesMotion}
    />
  );
}

/** Hears the back key because it is there exactly while the sheet is: one that opens without motion reports no change. */
function Background({ style }: BottomSheetBackgroundProps) {
  const { close } = useBottomSheet();
  useDismissKey(() => close());
  return <View style={style} />;
}

const Handle = () => (
  <View style={staticStyles.handle}>
    <DragHandle />
  </View>
);

const staticStyles = StyleSheet.create({ handle: { alignItems: 'center', paddingBottom: Spacing.SM } });

const themedStyles = ThemedStyleSheet.create({
  background: {
    ...raisedEdge,
    backgroundColor: ThemedColors.container,
    borderTopLeftRadius: BorderRadiuses.ML,
    borderTopRightRadius: BorderRadiuses.ML,
  },
});

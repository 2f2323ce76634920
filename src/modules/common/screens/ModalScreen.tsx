import { useNavigation } from '@react-navigation/native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platform } from '@/platform/device';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ModalHeader } from '../components/ModalHeader';

type Props = PropsWithChildren<Omit<ComponentProps<typeof ModalHeader>, 'onPress'>>;

/** A modal's screen without a navigation header: a `ModalHeader` whose button goes back, and the body below it. */
export function ModalScreen({ children, closeButtonType = 'back', ...header }: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  // An iOS modal starts below the status bar; an Android one is drawn under it.
  const paddingTop = { ios: 0, android: top }[platform];
  return (
    <View style={[styles.screen, { paddingTop }]}>
      <ModalHeader {...header} closeButtonType={closeButtonType} onPress={() => navigation.goBack()} />
      {children}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create({ screen: { flex: 1, backgroundColor: ThemedColors.container } });

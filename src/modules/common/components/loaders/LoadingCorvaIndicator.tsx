/*
 * Stacks the animated logo above a centred caption and fades both as the component mounts and
 * unmounts.
 */
import { Text, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { LoadingCorvaView } from '../../illustrations/LoadingCorvaView';

/**
 * `size` is the logo's width. `containerStyle` comes last in the style array, so it can override
 * the centring.
 */
type Props = { text?: string; size?: number; containerStyle?: StyleProp<ViewStyle> };

/** A small inline loader: the animated logo with a caption. */
export function LoadingCorvaIndicator({ text, size = 30, containerStyle }: Props) {
  // Supplies the default caption. It also replaces an empty `text`, since `||` treats that like a
  // missing one.
  const { t } = useTranslation();
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={[styles.container, containerStyle]}>
      <LoadingCorvaView width={size} />
      <Text style={styles.text}>{text || t('Global:loading')}</Text>
    </Animated.View>
  );
}

const themedStyles = ThemedStyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  text: { ...ThemedFonts.P2, marginHorizontal: Spacing.SM },
});

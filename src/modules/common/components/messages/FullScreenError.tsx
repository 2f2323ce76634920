/*
 * Centres a picture, a title and a subtitle above a full-width button. It keeps no state and
 * doesn't retry by itself: the press goes straight to the caller. ErrorBoundary and NotFound build
 * on it with their own texts and actions.
 */
import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { Icon } from '../../icons/Icon';
import { Button } from '../Button';

/**
 * Everything is optional, but the title, subtitle and button render even when their props are
 * missing.
 */
type Props = {
  title?: string;
  subTitle?: string;
  buttonText?: string;
  buttonTestID?: string;
  onButtonPress?: () => void;
  /** Replaces the default alert icon. */
  picture?: ReactNode;
  /**
   * The component has no horizontal padding of its own. Callers add it here or, like
   * ErrorBoundary, in a view around it.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** An error state with a retry button, for content that failed to load. */
export function FullScreenError({
  title,
  subTitle,
  buttonText,
  buttonTestID,
  onButtonPress,
  picture,
  containerStyle,
}: Props) {
  // The icon below is a fallback for a picture that is null or undefined. Passing `false` shows
  // neither.
  const styles = useThemedStyleSheet(themedStyles);
  return (
    <View style={[styles.container, containerStyle]}>
      <View style={styles.message}>
        {picture ?? <Icon name="alert" size={90} strokeWidth={1.25} color={ThemedColors.iconLinkEditorDefault} />}
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subTitle}>{subTitle}</Text>
      </View>
      <Button fullWidth title={buttonText} testID={buttonTestID} onPress={onButtonPress} />
    </View>
  );
}

/**
 * The title's lineHeight has to follow the spread, or the H1 font's own value could override it.
 */
const themedStyles = ThemedStyleSheet.create({
  container: { flex: 1, justifyContent: 'center' },
  message: { alignItems: 'center', marginBottom: Spacing.XXL },
  title: { ...ThemedFonts.H1, lineHeight: 26, marginTop: Spacing.L, textAlign: 'center' },
  subTitle: {
    ...ThemedFonts.P1,
    marginTop: Spacing.MD,
    color: ThemedColors.textSecondary,
    textAlign: 'center',
  },
});

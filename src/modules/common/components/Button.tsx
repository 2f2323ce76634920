/*
 * Renders a pressable whose fill and title color are worked out from the same variant and the same
 * state of disabled, pressed and flag values, so the two change together. Pressing in and out
 * updates the local pressed state, which re-renders the button with new colors. A completed press
 * sends an analytics event before it reaches the caller's handler. Loading adds a spinner and a
 * busy state for screen readers and leaves the rest of the button as it is.
 */
import { useState, type ComponentRef, type ComponentType, type ReactNode, type Ref } from 'react';
import { Text, View, type GestureResponderEvent, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useFlag } from '@/core/flags/useFlag';
import { EventTracking } from '@/eventTracking/EventTracking';
import { hitSlopProps } from '@/platform/hitSlop';
import { Pressable } from '@/platform/Pressable';
import { useColorScheme } from '@/theme/ColorSchemeStore';
import { getColor, ThemedColors } from '@/theme/ColorTokens';
import { ThemedFonts } from '@/theme/Fonts';
import { BorderRadiuses, Spacing } from '@/theme/Sizes';
import { ThemedStyleSheet, useThemedStyleSheet } from '@/theme/ThemedStyleSheet';
import { ActivityIndicator } from './ActivityIndicator';
import { buttonFill, buttonTitleColor, type ButtonVariant } from './buttonColors';

type InteractionFeatures = Record<string, unknown>;

type Props = {
  type?: ButtonVariant;
  /**
   * Only `undefined` leaves the text out. An empty string still renders an empty `Text`.
   */
  title?: string;
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /** Shows a spinner. `onPress` still fires, so the caller must handle repeated presses. */
  isLoading?: boolean;
  fullWidth?: boolean;
  Icon?: ComponentType;
  /** Removes the margin after `Icon`. */
  removeSpacing?: boolean;
  IconRight?: ComponentType;
  children?: ReactNode;
  /**
   * Applied last, so it can override even the fill that was computed from the variant.
   */
  containerStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
  /** Extra fields for the press's analytics event, sent along with the title. A function is called at the press. */
  extraInteractionFeatures?: InteractionFeatures | (() => InteractionFeatures);
  'aria-label'?: string;
  /**
   * The title gets an ID derived from it: `save` gives `save-title`. Without it the title has none
   * either.
   */
  testID?: string;
  ref?: Ref<ComponentRef<typeof View>>;
};

export function Button({
  type = 'primary',
  title,
  onPress,
  disabled = false,
  isLoading = false,
  fullWidth = false,
  Icon,
  removeSpacing = false,
  IconRight,
  children,
  containerStyles,
  titleStyles,
  extraInteractionFeatures,
  'aria-label': label,
  testID,
  ref,
}: Props) {
  const styles = useThemedStyleSheet(themedStyles);
  const scheme = useColorScheme();
  // Kept as state, not read in a style callback, because the title and the spinner need the
  // pressed color too, and they are children.
  const [isPressed, setIsPressed] = useState(false);
  const isBlack = useFlag('black_button_primary');
  const state = { isDisabled: disabled, isPressed, isBlack };
  const titleColor = buttonTitleColor(type, state);

  function handlePress(event: GestureResponderEvent) {
    // A function runs once for each press, so it can return values that changed since the last
    // render. Spreading `undefined` below adds nothing, so the prop can be left out.
    const extra =
      typeof extraInteractionFeatures === 'function' ? extraInteractionFeatures() : extraInteractionFeatures;
    // The title comes last and wins over a field of the same name: `{ title: 'a', step: 2 }` on a
    // button titled `Save` is sent as `{ title: 'Save', step: 2 }`.
    EventTracking.trackEvent('ScreenInteracted', {
      interactionType: 'Button',
      interactionFeatures: { ...extra, title },
    });
    // The event above is sent even if the caller passed no handler.
    onPress?.(event);
  }

  return (
    <Pressable
      ref={ref}
      role="button"
      aria-label={label}
      aria-busy={isLoading}
      disabled={disabled}
      {...hitSlopProps(2)}
      onPress={handlePress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      testID={testID}
      style={[
        styles.surface,
        type === 'outline' && styles.border,
        fullWidth && styles.fullWidth,
        { backgroundColor: getColor(buttonFill(type, state), scheme) },
        containerStyles,
      ]}
    >
      {Icon && (
        <View style={!removeSpacing && styles.leftIcon}>
          <Icon />
        </View>
      )}
      {children}
      {title !== undefined && (
        <Text
          testID={testID && `${testID}-title`}
          style={[styles.title, { color: getColor(titleColor, scheme) }, titleStyles]}
        >
          {title}
        </Text>
      )}
      {isLoading && (
        <View style={styles.spinner}>
          <ActivityIndicator size="small" themedColor={titleColor} />
        </View>
      )}
      {IconRight && (
        <View style={styles.rightIcon}>
          <IconRight />
        </View>
      )}
    </Pressable>
  );
}

/**
 * `border` follows `surface` in the style list and takes one point off the padding for its
 * one-point line. An outlined button is therefore as large as a filled one.
 */
const themedStyles = ThemedStyleSheet.create({
  surface: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    padding: Spacing.MD,
    borderRadius: BorderRadiuses.XXL,
  },
  border: { padding: Spacing.MD - 1, borderWidth: 1, borderColor: ThemedColors.buttonSecondaryBorder },
  fullWidth: { width: '100%' },
  leftIcon: { marginRight: Spacing.SM },
  rightIcon: { marginLeft: Spacing.SM },
  // The line height spaces a wrapped title; the negative margin keeps a one-line button from growing.
  title: { ...ThemedFonts.Button, lineHeight: 20, marginVertical: -2, flexShrink: 1, textAlign: 'center' },
  // The spinner is taller than the title: without this the button would grow while it loads.
  spinner: { marginLeft: Spacing.MD, marginVertical: -Spacing.XS },
});

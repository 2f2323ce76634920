/*
 * Maps a button's variant and state to colour tokens for its fill and its title. The title colour
 * is derived from the fill, so pass the same state to both functions, or the two can stop
 * matching.
 */
import { ThemedColors, type ThemedColor } from '@/theme/ColorTokens';

export type ButtonVariant = 'primary' | 'primaryAlt' | 'outline' | 'transparent' | 'error';

type Fills = { normal: ThemedColor; pressed: ThemedColor; disabled: ThemedColor };

/**
 * Disabled `outline` and `transparent` buttons keep their normal fill, so only the title colour
 * shows that they are disabled.
 */
const fills: Record<ButtonVariant, Fills> = {
  primary: {
    normal: ThemedColors.buttonPrimaryFill,
    pressed: ThemedColors.buttonPrimaryFillPressed,
    disabled: ThemedColors.buttonPrimaryDisabled,
  },
  primaryAlt: {
    normal: ThemedColors.buttonPrimaryFill,
    pressed: ThemedColors.buttonPrimaryFillPressed,
    disabled: ThemedColors.textDisabled,
  },
  outline: {
    normal: ThemedColors.buttonSecondaryFill,
    pressed: ThemedColors.buttonSecondaryFillPressed,
    disabled: ThemedColors.buttonSecondaryFill,
  },
  transparent: {
    normal: ThemedColors.buttonTertiaryFill,
    pressed: ThemedColors.buttonTertiaryFillPressed,
    disabled: ThemedColors.buttonTertiaryFill,
  },
  error: {
    normal: ThemedColors.buttonErrorFill,
    pressed: ThemedColors.buttonErrorFillPressed,
    disabled: ThemedColors.buttonPrimaryDisabled,
  },
};

const isPrimary = (type: ButtonVariant) => type === 'primary' || type === 'primaryAlt';

export type ButtonState = { isDisabled: boolean; isPressed: boolean; isBlack: boolean };

export function buttonFill(type: ButtonVariant, { isDisabled, isPressed, isBlack }: ButtonState): ThemedColor {
  // Disabled wins over pressed, and both win over `isBlack`, which therefore changes only the
  // resting fill of the two primary variants.
  if (isDisabled) return fills[type].disabled;
  if (isPressed) return fills[type].pressed;
  return isBlack && isPrimary(type) ? ThemedColors.buttonNewPrimaryFill : fills[type].normal;
}

export function buttonTitleColor(type: ButtonVariant, state: ButtonState): ThemedColor {
  const fill = buttonFill(type, state);
  // These two fills are light in the dark scheme, where the default title color is light too.
  if (fill === ThemedColors.buttonNewPrimaryFill) return ThemedColors.textOnBackground;
  if (fill === ThemedColors.buttonTertiaryFillPressed) return ThemedColors.textOnContainer;
  // Must come before the disabled check: a disabled `primaryAlt` is filled with `textDisabled`,
  // and a title in that same colour would be invisible.
  if (type === 'primaryAlt') return ThemedColors.textOnLightContainer;
  if (state.isDisabled) return ThemedColors.textDisabled;
  // `textPrimary` is left for enabled `outline` buttons and for `transparent` ones that are
  // neither pressed nor disabled.
  return type === 'primary' || type === 'error' ? ThemedColors.textOnLightContainer : ThemedColors.textPrimary;
}

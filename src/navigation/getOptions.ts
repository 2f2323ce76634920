import { StyleSheet } from 'react-native';
import type { AnyScreenProps, AnyScreenRecord, ScreenOptions } from '@/modules/common';
import { platform } from '@/platform/device';
import { getColor, ThemedColors, type ColorSchemeName } from '@/theme/ColorTokens';

/** Merges a screen's options over the defaults. `extra` overrides both. */
export function getOptions(
  options: AnyScreenRecord['options'],
  scheme: ColorSchemeName,
  extra: ScreenOptions = {},
): (props: AnyScreenProps) => ScreenOptions {
  const background = { backgroundColor: getColor(ThemedColors.container, scheme) };
  return (props) => {
    const own = typeof options === 'function' ? options(props) : options;
    return {
      headerStyle: background,
      headerTitleAlign,
      ...own,
      ...withContentStyle([background, own?.contentStyle]),
      ...extra,
      // A transparent modal dims the screen below by itself.
      ...(own?.presentation === 'transparentModal' && { cardOverlayEnabled: false }),
    };
  };
}

/** Set explicitly, because in a browser the navigator doesn't know which platform is imitated. */
const headerTitleAlign = platform === 'ios' ? 'center' : 'left';

/**
 * The native stack calls this option `contentStyle`, the JS stack `cardStyle`. In a browser, a card without `flex` grows
 * with its content and leaves the scrolling to the page, which doesn't scroll.
 */
const withContentStyle = (style: ScreenOptions['contentStyle']): ScreenOptions =>
  platform === 'ios'
    ? { contentStyle: StyleSheet.flatten(style) }
    : { cardStyle: StyleSheet.flatten([{ flex: 1 }, style]) };

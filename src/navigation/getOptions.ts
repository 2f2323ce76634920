import { StyleSheet } from 'react-native';
import type { AnyScreenProps, AnyScreenRecord, ScreenOptions } from '@/modules/common';
import { platform } from '@/platform/device';
import { getColor, ThemedColors, type ColorSchemeName } from '@/theme/ColorTokens';

/** Lays a screen's own options over what every screen looks like. What comes as `extra` can't be changed by the screen. */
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
    };
  };
}

/** Each platform's own way, which a browser doesn't know. */
const headerTitleAlign = platform === 'ios' ? 'center' : 'left';

/** The two kinds of stack name a screen's own style differently. */
const withContentStyle = (style: ScreenOptions['contentStyle']): ScreenOptions =>
  platform === 'ios' ? { contentStyle: StyleSheet.flatten(style) } : { cardStyle: StyleSheet.flatten(style) };

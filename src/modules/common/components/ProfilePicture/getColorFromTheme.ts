/*
 * Maps an account's theme key to the color behind its initials. Several themes share a color, as
 * `leaf`, `mint` and `cloudGreen` share Forest, so a color can't be traced back to one theme.
 * `ProfileInitials` derives the letter color from the result, so a change here can turn the
 * letters from white to black as well.
 */
import { Colors } from '@/theme/Colors';
import { ThemeMapEnum } from './ThemeMapEnum';

/**
 * Keyed by plain strings, so the compiler doesn't report a `ThemeMapEnum` member without an entry.
 * A new theme shows black until it is added here.
 */
const colorByTheme: Readonly<Record<string, string>> = {
  [ThemeMapEnum.leaf]: Colors.Forest,
  [ThemeMapEnum.snow]: Colors.Smoke,
  [ThemeMapEnum.confetti]: Colors.Smoke,
  [ThemeMapEnum.noir]: Colors.Marble,
  [ThemeMapEnum.smoke]: Colors.Marble,
  [ThemeMapEnum.starryNight]: Colors.Marble,
  [ThemeMapEnum.blockColors]: Colors.Dahlia,
  [ThemeMapEnum.mint]: Colors.Forest,
  [ThemeMapEnum.miami]: Colors.Currant,
  [ThemeMapEnum.spray]: Colors.DarkBlue,
  [ThemeMapEnum.moon]: Colors.DarkBlue,
  [ThemeMapEnum.rainbow]: Colors.BgYellow,
  [ThemeMapEnum.iris]: Colors.Chartreuse,
  [ThemeMapEnum.poppy]: Colors.Smoke,
  [ThemeMapEnum.hydrangea]: Colors.Marble,
  [ThemeMapEnum.orrindale]: Colors.DarkBlue,
  [ThemeMapEnum.vesperine]: Colors.Marble,
  [ThemeMapEnum.airBlack]: Colors.Marble,
  [ThemeMapEnum.airGrey]: Colors.Smoke,
  [ThemeMapEnum.airWhite]: Colors.Smoke,
  [ThemeMapEnum.lakeWhite]: Colors.Slate,
  [ThemeMapEnum.lakeBlack]: Colors.Marble,
  [ThemeMapEnum.mineralBlue]: Colors.DarkBlue,
  [ThemeMapEnum.mineralOrange]: Colors.Currant,
  [ThemeMapEnum.mineralGreen]: Colors.Forest,
  [ThemeMapEnum.mineralYellow]: Colors.BgYellow,
  [ThemeMapEnum.cloudBlue]: Colors.DarkBlue,
  [ThemeMapEnum.cloudGreen]: Colors.Forest,
  [ThemeMapEnum.cloudRed]: Colors.Currant,
  [ThemeMapEnum.pebbleYellow]: Colors.BgYellow,
  [ThemeMapEnum.pebbleBlue]: Colors.DarkBlue,
  [ThemeMapEnum.pebblePink]: Colors.Dahlia,
  [ThemeMapEnum.breezePink]: Colors.Dahlia,
  [ThemeMapEnum.breezeGreen]: Colors.Forest,
  [ThemeMapEnum.bloom]: Colors.Dahlia,
};

/** The background color of an account's initials. Unlisted themes get black. */
export function getColorFromTheme(theme: string): string {
  // `Object.hasOwn` limits the lookup to the entries above. Without it, a key such as
  // 'constructor' would find a member inherited from `Object.prototype` and return a function
  // instead of a color.
  return (Object.hasOwn(colorByTheme, theme) && colorByTheme[theme]) || Colors.Black;
}

/*
 * Maps font family names to the bundled files that draw them. The loaders for phones and browsers
 * both walk this one table, so a family added here is registered on either platform. Where an
 * entry has two files, they register the first at weight 400 and the second at 800, whatever
 * weight the files themselves have.
 */
import { BricolageGrotesque_300Light } from '@expo-google-fonts/bricolage-grotesque/300Light';
import { BricolageGrotesque_400Regular } from '@expo-google-fonts/bricolage-grotesque/400Regular';
import { BricolageGrotesque_500Medium } from '@expo-google-fonts/bricolage-grotesque/500Medium';
import { BricolageGrotesque_700Bold } from '@expo-google-fonts/bricolage-grotesque/700Bold';
import { BricolageGrotesque_800ExtraBold } from '@expo-google-fonts/bricolage-grotesque/800ExtraBold';
import { Inter_300Light } from '@expo-google-fonts/inter/300Light';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Inter_800ExtraBold } from '@expo-google-fonts/inter/800ExtraBold';
import { Inter_900Black } from '@expo-google-fonts/inter/900Black';

/**
 * The font files of a family. Headings use some families at weight 800; those need a second file, or the platform would
 * synthesise a faux bold.
 */
export type Faces = readonly [face: number, extraBold?: number];

/**
 * `Inter-SemiBold` therefore draws the 600 file at weight 400 and the 800 file at weight 800. The
 * browser loader also fetches some families early by these keys, so renaming one means changing
 * its lists too.
 */
export const typefaces: Readonly<Record<string, Faces>> = {
  'Inter-Light': [Inter_300Light],
  'Inter-Regular': [Inter_400Regular],
  'Inter-Medium': [Inter_500Medium],
  'Inter-SemiBold': [Inter_600SemiBold, Inter_800ExtraBold],
  'Inter-Bold': [Inter_700Bold],
  'Inter-Black': [Inter_900Black],
  'CorvessaSansv2.0-light': [BricolageGrotesque_300Light],
  'CorvessaSansv2.0-Regular': [BricolageGrotesque_400Regular],
  'CorvessaSansv2.0-Medium': [BricolageGrotesque_500Medium, BricolageGrotesque_800ExtraBold],
  'CorvessaSansv2.0-Bold': [BricolageGrotesque_700Bold],
  'CorvessaSansv2.0-ExtraBold': [BricolageGrotesque_800ExtraBold],
};

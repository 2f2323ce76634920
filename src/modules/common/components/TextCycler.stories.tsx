/*
 * Storybook stories that show three words cycling in large bold type, once plain and once with a
 * colour per word.
 */
import { Colors } from '@/theme/Colors';
import { FontFamilyV2 } from '@/theme/Fonts';
import { TextCycler } from './TextCycler';

export default {
  component: TextCycler,
  args: { items: ['Music', 'Videos', 'Shop'], textStyles: { fontFamily: FontFamilyV2.Bold, fontSize: 32 } },
};

export const Plain = {};
export const Coloured = { args: { textColors: [Colors.Poppy, Colors.Hydrangea, Colors.Green] } };

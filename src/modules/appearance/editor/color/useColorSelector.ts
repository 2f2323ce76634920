/*
 * Adds a fallback for an empty colour and a single letter case to `useAppearanceValue`, so that
 * callers can compare the colour with normalised text.
 */
import { Colors } from '@/theme/Colors';
import type { ColorKey } from '../AppearanceEditorStore';
import { useAppearanceValue } from '../useAppearanceValue';

/** One of the page's colours, in capitals. */
export function useColorSelector(colorKey: ColorKey) {
  const { value, isSaving, save } = useAppearanceValue(colorKey);
  return { color: (value || Colors.BgBlack).toUpperCase(), isSaving, updateColor: save };
}

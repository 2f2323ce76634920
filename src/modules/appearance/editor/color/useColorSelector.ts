import { createAccountStore, hookFor } from '@/core/stores';
import { Colors } from '@/theme/Colors';
import { useAppearance, type AppearancePayload } from '../../shared/useAppearance';
import { useAppearanceStore } from '../../shared/useAppearanceStore';
import type { ColorKey } from '../AppearanceEditorStore';

/** The colours that are being saved. */
const SavingColorStore = createAccountStore<Partial<Record<ColorKey, string>>>(() => ({}));

const useSavingColorStore = hookFor(SavingColorStore);

/** One of the page's colours, in capitals. A new one shows at once, and gives way to the stored one if it is refused. */
export function useColorSelector(colorKey: ColorKey) {
  const { update } = useAppearance();
  const storedColor = useAppearanceStore(({ state }) => state[colorKey] || Colors.BgBlack).toUpperCase();
  const savingColor = useSavingColorStore((colors) => colors[colorKey]);

  async function updateColor(color: string, payload?: AppearancePayload): Promise<boolean> {
    SavingColorStore.setState({ [colorKey]: color });
    const isSaved = await update(colorKey, color, payload);
    // Unless another one has followed.
    if (SavingColorStore.getState()[colorKey] === color) SavingColorStore.setState({ [colorKey]: undefined });
    return isSaved;
  }

  return { color: savingColor ?? storedColor, isSaving: savingColor !== undefined, updateColor };
}

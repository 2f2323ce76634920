import { createAccountStore, hookFor } from '@/core/stores';
import type { SavedChange } from '@/services/graphql/saveChange';
import type { AppearanceChanges } from '../shared/accountFields';
import { useAppearance, type AppearancePayload } from '../shared/useAppearance';
import { useAppearanceStore, type AppearanceState } from '../shared/useAppearanceStore';

/** The values that are being saved. They outlive the page of the editor that they were entered on. */
const SavingValuesStore = createAccountStore<AppearanceChanges>(() => ({}));

const useSavingValuesStore = hookFor(SavingValuesStore);

/** One value of the page's look. A new one shows at once, and gives way to the stored one if it is refused. */
export function useAppearanceValue<Key extends keyof AppearanceState>(key: Key) {
  const { save: saveChanges } = useAppearance();
  const storedValue = useAppearanceStore(({ state }) => state[key]);
  const savingValue = useSavingValuesStore((values) => values[key]);

  async function save(
    value: AppearanceState[Key],
    payload?: AppearancePayload,
    isRepeated = false,
  ): Promise<SavedChange<unknown>> {
    // What is sent again doesn't hide a newer one.
    if (!isRepeated || SavingValuesStore.getState()[key] === undefined) SavingValuesStore.setState({ [key]: value });
    const result = await saveChanges({ [key]: value }, undefined, payload, isRepeated);
    // Unless another one has followed.
    if (SavingValuesStore.getState()[key] === value) SavingValuesStore.setState({ [key]: undefined });
    return result;
  }

  return { value: savingValue ?? storedValue, isSaving: savingValue !== undefined, save };
}

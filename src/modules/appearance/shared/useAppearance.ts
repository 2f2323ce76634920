import { useCallback, useState } from 'react';
import { UpdateAccountDocument } from '@/api/generated/operations';
import { EventBus, Events } from '@/core/eventBus';
import { useFlag } from '@/core/flags/useFlag';
import { CrashReporting } from '@/core/monitoring/CrashReporting';
import { selectedAccountId } from '@/core/user/selectedAccount';
import { EventTracking } from '@/eventTracking/EventTracking';
import { i18nInstance } from '@/i18n/language';
import { Toast } from '@/modules/common';
import type { SavedChange } from '@/services/graphql/saveChange';
import { useSaveChange } from '@/services/graphql/useSaveChange';
import { watchAccount } from '@/services/graphql/watchAccount';
import { newChoice, takeTurn, type Choice } from '@/services/media/choices';
import {
  accountFieldsOf,
  changesUser,
  keysOf,
  pictureIn,
  withoutReplaced,
  type AppearanceChanges,
} from './accountFields';
import { appearanceQueue, refetchAfter } from './appearanceQueue';
import { markPageChanged } from './pageChanges';
import { AppearanceStore, type AppearanceState } from './useAppearanceStore';

/** The data of an "AppearanceUpdatedMobile" event. */
export type AppearancePayload = {
  appearanceFeature: string;
  appearanceAttributePrimary: string;
  appearanceAttributeSecondary?: string;
  appearanceAttributeToggle?: boolean;
};

/**
 * The one way to change the page's appearance. `update` and `updateMulti` resolve to whether the service accepted the
 * change. None rejects: a refusal has been shown. `payload` is tracked after acceptance.
 */
export function useAppearance() {
  const saveChange = useSaveChange();
  const keepsTheme = useFlag('feature_complementary_custom_theme_properties');
  const [pendingWrites, setPendingWrites] = useState(0);

  /**
   * Saves several values in one request. Pass the `choice` if it was made earlier, before an upload. A change that
   * `isRepeated` after a failure is no new choice: it gives way to what was chosen after it.
   */
  const save = useCallback(
    async (
      changes: AppearanceChanges,
      choice: Choice = newChoice(),
      payload?: AppearancePayload,
      isRepeated = false,
    ): Promise<SavedChange<unknown>> => {
      const picture = isRepeated ? undefined : pictureIn(changes);
      if (picture && !takeTurn(picture, choice)) return {};
      const fields = accountFieldsOf(changes, keepsTheme);
      const account = isRepeated ? fields : withoutReplaced(fields, choice);
      const variables = { accountId: selectedAccountId() ?? 0, input: { account } };
      const { state: before } = AppearanceStore.getState();
      const isReplaced = () => keysOf(changes).some((name) => AppearanceStore.getState().state[name] !== before[name]);
      const hasAccountChanged = watchAccount();
      setPendingWrites((count) => count + 1);
      const result = await saveChange({
        mutation: UpdateAccountDocument,
        variables: isRepeated ? () => (isReplaced() ? undefined : variables) : variables,
        fetchPolicy: 'no-cache',
        queue: appearanceQueue,
        refetchOnSuccess: refetchAfter(changesUser(account)),
        recoverResponse: () => (isInStore(changes) ? { updateAccount: null } : undefined),
        onSaved() {
          AppearanceStore.getState().update(changes);
          EventBus.publish(Events.AppearanceUpdated);
          if (payload) EventTracking.trackEvent('AppearanceUpdatedMobile', payload);
        },
        onFailed: showFailure,
      });
      setPendingWrites((count) => count - 1);
      // The page has changed even if the settings can't be read again.
      void result.refetched?.then(() => {
        if (!hasAccountChanged()) markPageChanged();
      });
      return hasAccountChanged() ? {} : result;
    },
    [saveChange, keepsTheme],
  );

  const updateMulti = useCallback(
    async (...change: Parameters<typeof save>): Promise<boolean> => Boolean((await save(...change)).data),
    [save],
  );

  const update = useCallback(
    <Key extends keyof AppearanceState>(key: Key, value: AppearanceState[Key], payload?: AppearancePayload) =>
      updateMulti({ [key]: value }, undefined, payload),
    [updateMulti],
  );

  return { save, update, updateMulti, loading: pendingWrites > 0 };
}

/** After an unknown outcome the store has been refreshed, and shows whether the change was made. */
function isInStore(changes: AppearanceChanges): boolean {
  const state: Record<string, unknown> = AppearanceStore.getState().state;
  // A background colour decides the luminance, whatever else was asked for.
  const isOverridden = (name: string) => name === 'luminance' && changes.backgroundColor !== undefined;
  return Object.entries(changes).every(([name, value]) => state[name] === value || isOverridden(name));
}

function showFailure(error: unknown): void {
  CrashReporting.captureError(error);
  Toast.show({
    type: 'error',
    title: i18nInstance.t('Global:warning'),
    message: i18nInstance.t('Appearance:updateError'),
    timeToDismiss: 3000,
  });
}

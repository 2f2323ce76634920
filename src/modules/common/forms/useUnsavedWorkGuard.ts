import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { Dialog } from '@/core/handles/dialog';
import { useTranslation } from '@/i18n/useTranslation';
import { useUnloadWarning } from '@/platform/unloadWarning';
import { useIsMounted } from '../useIsMounted';

type Question = { title: string; message?: string };

/**
 * Asks before a screen with unsaved work is removed: by a back button, Android's back action, a swipe, or any other
 * navigation. Signing out and a change of the route set replace the screens without an action, so they never ask.
 */
export function useUnsavedWorkGuard(hasUnsavedWork: boolean, question?: Question) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isLeavingAllowed = useRef(false);
  const isMounted = useIsMounted();

  useUnloadWarning(hasUnsavedWork);

  usePreventRemove(hasUnsavedWork, ({ data: { action } }) => {
    // React Navigation marks the action, and doesn't ask this screen about it a second time.
    const proceed = () => navigation.dispatch(action);
    if (isLeavingAllowed.current) return proceed();
    Keyboard.dismiss();
    Dialog.show({
      ...(question ?? { title: t('Global:unsavedWork.title'), message: t('Global:unsavedWork.message') }),
      buttons: [
        { text: t('Global:cancel'), style: 'cancel' },
        { text: t('Global:unsavedWork.discard'), style: 'destructive', onPress: () => leave(proceed) },
      ],
    });
  });

  /** Navigates without asking, as after a save. Does nothing once the screen is gone: it would close another one. */
  function leave(navigate: () => void = navigation.goBack) {
    if (!isMounted.current) return;
    isLeavingAllowed.current = true;
    try {
      navigate();
    } finally {
      isLeavingAllowed.current = false;
    }
  }

  return { leave };
}

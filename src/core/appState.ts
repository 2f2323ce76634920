import { AppState, type AppStateStatus, type NativeEventSubscription } from 'react-native';

const onChangeTo = (expected: AppStateStatus, callback: () => void): NativeEventSubscription =>
  AppState.addEventListener('change', (state) => {
    if (state === expected) callback();
  });

export const onAppForegrounded = (callback: () => void) => onChangeTo('active', callback);

/** Not for `inactive`: on iOS that also comes with the notification centre and the system's dialogs. */
export const onAppBackgrounded = (callback: () => void) => onChangeTo('background', callback);

import { AppState, type AppStateStatus, type NativeEventSubscription } from 'react-native';

const onChangeTo = (states: AppStateStatus[], callback: () => void): NativeEventSubscription =>
  AppState.addEventListener('change', (state) => {
    if (states.includes(state)) callback();
  });

export const onAppForegrounded = (callback: () => void) => onChangeTo(['active'], callback);
export const onAppBackgrounded = (callback: () => void) => onChangeTo(['inactive', 'background'], callback);

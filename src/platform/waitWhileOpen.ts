import { AppState } from 'react-native';

/**
 * Resolves after this time, or as soon as the user leaves the app: the system may then end it, and Android stops its
 * timers.
 */
export const waitWhileOpen = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => {
    const timer = setTimeout(end, milliseconds);
    const subscription = AppState.addEventListener('change', (state) => state === 'background' && end());
    function end() {
      clearTimeout(timer);
      subscription.remove();
      resolve();
    }
  });

import Braze from '@braze/react-native-sdk';
import { buildSettings } from './settings';

const { BRAZE_API_KEY: key, BRAZE_ENDPOINT: endpoint } = buildSettings;

let hasStarted = false;

/** In-app messages target the user who was identified last. A build without an API key sends nothing. */
export const engagement = {
  identify(userId: string): void {
    if (!start()) return;
    Braze.changeUser(userId);
  },
  setLanguage(language: string): void {
    if (start()) Braze.setLanguage(language);
  },
};

function start(): boolean {
  if (!key || !endpoint) return false;
  if (!hasStarted) Braze.initialize(key, endpoint);
  hasStarted = true;
  return true;
}

import type { PropsWithChildren } from 'react';
import { useConfig } from '@/core/flags/useConfig';
import { app } from '@/platform/device';
import { AppOutagePrompt } from './AppOutagePrompt';
import { AppUpdatePrompt } from './AppUpdatePrompt';
import { isOlderVersion } from './isOlderVersion';

/** Takes the app's place while the service can't be used, or not with this version. Nobody can dismiss it. */
export function AppPromptManager({ children }: PropsWithChildren) {
  const { minimumVersion = '', showOutage } = useConfig('mobile_app_config');
  if (isOlderVersion(app.version, minimumVersion)) return <AppUpdatePrompt />;
  return showOutage ? <AppOutagePrompt /> : children;
}

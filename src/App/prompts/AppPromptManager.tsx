import type { PropsWithChildren } from 'react';
import { useConfig } from '@/core/flags/useConfig';
import { app } from '@/platform/device';
import { AppOutagePrompt } from './AppOutagePrompt';
import { AppUpdatePrompt } from './AppUpdatePrompt';
import { isOlderVersion } from './isOlderVersion';

/** Replaces the app during an outage or when an update is required. The prompts can't be dismissed. */
export function AppPromptManager({ children }: PropsWithChildren) {
  const { minimumVersion = '', showOutage } = useConfig('mobile_app_config');
  if (isOlderVersion(app.version, minimumVersion)) return <AppUpdatePrompt />;
  return showOutage ? <AppOutagePrompt /> : children;
}

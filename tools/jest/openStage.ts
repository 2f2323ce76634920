import { act } from '@testing-library/react-native';
import { openEditor, type AppearanceTab } from '@/modules/appearance/editor/AppearanceEditorStore';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { potter } from './creators';
import { navigate, renderApp, type AppOptions } from './renderApp';
import { selectedAccount } from './switchAccount';
import { trackedEvents } from './trackedEvents';

/** Opens the appearance editor at one of its tabs, in the whole app. */
export async function openStage(tab: AppearanceTab, options: AppOptions = {}) {
  const { service, toasts } = await renderApp({ user: potter, ...options });
  await navigate(HomeTabRoutes.Profile, undefined);
  await act(() => openEditor(tab));
  const { controls } = service;
  const update = `PUT /rest/account/${selectedAccount()?.id}`;
  return {
    controls,
    toasts,
    /** The operation that writes the appearance. */
    update,
    writes: () => controls.sent({ operation: update }).map(({ body }) => body),
    /** The tracked events that have the given field. */
    events: (field: string) => trackedEvents(service).filter((event) => field in event),
  };
}

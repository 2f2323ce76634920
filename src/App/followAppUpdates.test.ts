/*
 * Takes one rendered app through a series of absences, with the update functions mocked, and
 * counts the fetches and restarts. The steps build on each other, so their order matters.
 */
import { act } from '@testing-library/react-native';
import { closeEditor, openEditor } from '@/modules/appearance/editor/AppearanceEditorStore';
import { HomeTabRoutes } from '@/navigation/routes/HomeTabRoutes';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import { fetchUpdate, restartIntoUpdate } from '@/platform/appUpdates';
import { goBack, navigate, renderApp } from '@test/renderApp';
import { returnToApp } from '@test/returnToApp';

jest.mock('@/platform/appUpdates', () => ({ fetchUpdate: jest.fn(), restartIntoUpdate: jest.fn() }));

const MINUTE = 60;

test('an update is fetched on foregrounding, and applied after a long absence unless something is open', async () => {
  // The first return fails to fetch and the second succeeds. The third finds an update but was too
  // short to restart, hence two fetches.
  jest.mocked(fetchUpdate).mockRejectedValueOnce(new Error('offline')).mockResolvedValue(true);
  await renderApp();
  await returnToApp(60 * MINUTE);
  await returnToApp(60 * MINUTE);
  await returnToApp(MINUTE);
  expect(fetchUpdate).toHaveBeenCalledTimes(2);

  // First a screen above the tabs blocks the restart, then, with that screen closed, the open
  // editor does.
  await navigate(RootRoutes.SEOSetting, undefined);
  await returnToApp(60 * MINUTE);
  await goBack();
  await navigate(HomeTabRoutes.Profile, undefined);
  await act(() => openEditor('Profile'));
  await returnToApp(60 * MINUTE);
  await act(closeEditor);
  expect(restartIntoUpdate).not.toHaveBeenCalled();

  await returnToApp(60 * MINUTE);
  expect(restartIntoUpdate).toHaveBeenCalledTimes(1);
});

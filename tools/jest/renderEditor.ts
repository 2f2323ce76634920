import { screen } from '@testing-library/react-native';
import type { LinkConfig } from '@/modules/links/shared/constants';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { Link as StoredLink } from '../../service/areas/links/link';
import { potter } from './creators';
import { navigate, renderApp, type AppOptions } from './renderApp';

export type { StoredLink };

export { musician, potter } from './creators';

/** The flags with which collections are managed in the editor instead of in the list. */
export const panelReordering: AppOptions['flags'] = {
  feature_linkeditor_groups: true,
  feature_linkeditor_dnd_v2: { variant: 'PANEL_REORDERING' },
  'mobile-link-config-panel-header': true,
};

export type EditorOptions = AppOptions & {
  /** Of a seeded link. */
  title: string;
  tab?: LinkConfig;
  /** Changes the service's record before the app loads it. */
  seed?: (link: StoredLink) => unknown;
};

/** Opens the editor in the whole app. `stored` is the service's own record, which follows every accepted change. */
export async function openEditor({ title, tab, seed, user = potter, prepare, ...options }: EditorOptions) {
  const find = (links: StoredLink[]) => {
    const link = links.find((candidate) => candidate.title === title);
    if (!link) throw new Error(`${user} has no link "${title}"`);
    return link;
  };
  let stored: StoredLink | undefined;
  const app = await renderApp({
    ...options,
    user,
    prepare(service) {
      stored = find(service.controls.linksOf({ user }));
      seed?.(stored);
      return prepare?.(service);
    },
  });
  if (!stored) throw new Error('The app started before its link was found');
  await navigate(RootRoutes.EditLinkDetails, { id: stored.id, initialConfig: tab });
  await screen.findByTestId('link-editor');
  // It renders a frame later. Only a header has none.
  if (stored.type !== 'HEADER') await screen.findByTestId('config-panel');
  return { ...app, stored };
}

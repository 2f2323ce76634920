/*
 * Registers the link editor's screens with their route names and header options. Each view is
 * loaded through a dynamic import, so importing this module doesn't load the views themselves.
 */
import { lazyScreen, screen, titled, untitled, withBack, withDone } from '@/modules/common';
import { RootRoutes } from '@/navigation/routes/RootRoutes';

export const EditLinkDetailsView = lazyScreen(() => import('./EditLinkDetailsView'));

/**
 * The spreads come first, so the shadow setting written after them wins over theirs.
 */
export const EditLinkDetailsScreen = screen({
  name: RootRoutes.EditLinkDetails,
  component: EditLinkDetailsView,
  options: { ...untitled, ...withDone, headerShadowVisible: false },
});

export const MoveLinkIntoCollectionScreen = screen({
  name: RootRoutes.MoveLinkIntoCollection,
  component: lazyScreen(() => import('./move/MoveLinkIntoCollectionView')),
  options: { ...titled('MoveLinkIntoCollection:screenTitle'), ...withBack },
});

export const MusicStreamingServicesScreen = screen({
  name: RootRoutes.MusicStreamingServices,
  component: lazyScreen(() => import('./panels/music/MusicStreamingServicesView')),
  options: { ...titled('ConfigPanel:MUSIC_LINK.reorderServicesTitle'), ...withBack, headerShadowVisible: false },
});

import { navigateTo } from '@/navigation/routes/navigateTo';
import { RootRoutes } from '@/navigation/routes/RootRoutes';
import type { GroupKind } from '../shared/GroupKind';

type GroupTraits = {
  /** Whether only a group with a title can be published. */
  needsTitle: boolean;
  hasMedia: boolean;
  /** Whether the editor shows the tutorial. For a post, the media picker has shown it before. */
  hasTutorial: boolean;
  /** Where the texts about a new one start. */
  newTexts: 'addNewCollection' | 'addNewPost';
  /** Names the kind in analytics. */
  eventNames: { collectionType: string; addButtonChoice: string };
  openProductEditor: (id?: string, editorKey?: string) => void;
};

/** What sets the editors of collections and posts apart, besides their texts. */
export const groupKinds: Readonly<Record<GroupKind, GroupTraits>> = {
  collection: {
    needsTitle: true,
    hasMedia: false,
    hasTutorial: true,
    newTexts: 'addNewCollection',
    eventNames: { collectionType: 'COLLECTION', addButtonChoice: 'Collection' },
    openProductEditor: (collectionId, editorKey) =>
      navigateTo(RootRoutes.ShopEditCollectionProducts, { collectionId, editorKey, analyticsValues: { collectionId } }),
  },
  post: {
    needsTitle: false,
    hasMedia: true,
    hasTutorial: false,
    newTexts: 'addNewPost',
    eventNames: { collectionType: 'POST', addButtonChoice: 'Post' },
    openProductEditor: (postId, editorKey) =>
      navigateTo(RootRoutes.ShopEditPostProducts, { postId, editorKey, analyticsValues: { postId } }),
  },
};
